/*
 * Replaces the document picker, the date picker and the HTML editor with plain parts that a test
 * can press or type into.
 */
import { Text, TextInput } from 'react-native';

// Stand for what the phone supplies: jest.mock('@/platform/DateTimePicker', () => jest.requireActual('…/devices')).

export const pickDocuments = async () => [
  { uri: 'file:///don.pdf', type: 'application/pdf', name: 'don.pdf', size: 9 },
];

type DatePickerProps = { isVisible: boolean; onConfirm: (date: Date) => void };

/**
 * A press confirms the same moment each time, so a test can expect an exact date.
 */
export const DateTimePicker = ({ isVisible, onConfirm }: DatePickerProps) =>
  isVisible && <Text onPress={() => onConfirm(new Date('2025-03-01T02:30:00Z'))}>Xong</Text>;

type EditorProps = { startHtml?: string; placeholder?: string; onChange: (html: string) => void };

/**
 * The placeholder doubles as the label by which a test finds the field.
 */
export const RichTextEditor = ({ startHtml, placeholder, onChange }: EditorProps) => (
  <TextInput aria-label={placeholder} defaultValue={startHtml} onChangeText={onChange} />
);
