import type { RecordKey } from './records/recordKinds';

export type RecordFormParams = {
  /** The id of the personnel record that has the entry, or of the proposal that stands for the record. */
  idUser?: string;
  /** The entry to edit. Without one, the form adds a new entry. */
  item?: { _id?: string };
  /** Reloads the table that opened the form. */
  onRefresh?: () => void;
};

declare module '@/core/navigation/screens' {
  interface ScreenParams extends Record<RecordKey, RecordFormParams> {}
}
