import { useFieldNotes } from '@/platform/kit/fieldNotes';
import { Pressable, type PressableProps } from '@/platform/kit/Pressable';

export type FieldButtonProps = Omit<PressableProps, 'ref' | 'accessibilityLabel'> & {
  /** What it shows or does, read after the name of the field. */
  detail: string;
};

/** For fields that are answered elsewhere: it opens the search, the calendar or the files. */
export function FieldButton({ detail, ...props }: FieldButtonProps) {
  const { ref, notes } = useFieldNotes({ detail, canBeRequired: false });
  return <Pressable ref={ref} {...props} {...notes} />;
}
