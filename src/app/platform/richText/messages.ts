// The editor is a page of its own in a frame: in a web view on phones, in the browser in a sandbox without the
// app's origin. App and page only exchange messages, so a text is always data and never part of a script.

export const formats = ['bold', 'italic', 'underline', 'heading'] as const;
export type Format = (typeof formats)[number];

export type ToPage =
  | { type: 'content'; html: string }
  | { type: 'format'; format: Format }
  | { type: 'fonts'; fonts: Record<number, string> }
  | { type: 'look'; placeholder: string; placeholderColor: string; background: string; css: string; editable: boolean };

export type FromPage =
  | { type: 'ready' }
  | { type: 'focus' }
  | { type: 'change'; html: string }
  | { type: 'formats'; active: Format[] }
  | { type: 'height'; height: number };
