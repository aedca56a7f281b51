import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { useIsClosed } from '@/common/components/save/unsavedWork';
import { EDITOR_ENTERED } from '@/common/components/screen/useWholeField';
import { emitEvent } from '@/core/eventBus';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { getFontSize, HEIGHT, WIDTH } from '@/core/utils/sizing';
import { colorOf } from '@/platform/kit/theme';
import { RichTextEditor } from '@/platform/RichTextEditor';
import type { RichTextEditorHandle } from '@/platform/types';

export type HTMLInputProps = Omit<FieldFrameProps, 'children' | 'action' | 'inRow'> & {
  /** A later one replaces the text, unless it is empty or what was typed last. */
  defaultValue?: string | null;
  placeholder?: string;
  isDisabled?: boolean;
  onChangeValue?: (html: string) => void;
};

/** A field for text with bold, italics and headings. Its value is HTML. */
export function HTMLInput({ defaultValue, placeholder, isDisabled = false, onChangeValue, ...frame }: HTMLInputProps) {
  const editor = useRef<RichTextEditorHandle>(null);
  const held = useRef(defaultValue);
  const isClosed = useIsClosed();
  useEffect(() => {
    if (!defaultValue || defaultValue === held.current) return;
    held.current = defaultValue;
    editor.current?.replaceHtml(defaultValue);
  }, [defaultValue]);

  return (
    <FieldFrame {...frame}>
      <RichTextEditor
        ref={editor}
        startHtml={defaultValue ?? ''}
        placeholder={isDisabled ? '' : placeholder || translate('tavlo:Enter_here')}
        placeholderColor={colorOf('gray.400')}
        // Closed while its form is sent: on phones, the page in it keeps the keyboard even when the app puts that away.
        isDisabled={isDisabled || isClosed}
        backgroundColor={isDisabled ? colorOf('gray.200') : 'white'}
        contentCss={`font-size: ${getFontSize(14)}px; padding: ${WIDTH(8)}px`}
        startHeight={HEIGHT(100)}
        style={[styles.box, !!frame.error && { borderColor: colorOf('red.600') }]}
        onTyping={(whole) => emitEvent(EDITOR_ENTERED, whole)}
        onChange={(html) => {
          held.current = html;
          onChangeValue?.(html);
        }}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: HEIGHT(4),
    borderWidth: 1,
    borderColor: ThemeResources.colors.gray30,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
});
