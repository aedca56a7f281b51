import type { RecordKey } from './records/recordKinds';

export type RecordFormParams = {
  /** Of the personnel record, or of the proposal that stands for it, to which the entry belongs. */
  idUser?: string;
  /** The entry to edit; without one, the form adds. */
  item?: { _id?: string };
  /** Reloads the table that opened the form. */
  onRefresh?: () => void;
};

declare module '@/core/navigation/screens' {
  interface ScreenParams extends Record<RecordKey, RecordFormParams> {}
}
