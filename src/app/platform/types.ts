import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, TextStyle, View, ViewStyle } from 'react-native';

// What the device modules offer. A module with a browser twin takes its type from here, so that both stay alike.

export type KeyValueStore = {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): void;
  /** Tells when another tab of the browser changes what is stored under the key: whether anything still is. */
  onChangedElsewhere(key: string, listener: (isThere: boolean) => void): void;
};

export type NotificationData = {
  notifType?: string;
  idLopTinChi?: string;
  idLopHanhChinh?: string;
  /** An administrative request's. */
  id?: string;
  /** The notification's own. */
  _id?: string;
};

export type Push = {
  /** Registers the phone with the push service; iOS then asks whether notifications may be shown. */
  start(): void;
  /** The push service's id of this phone; none while push is off or the phone isn't registered yet. */
  deviceId(): Promise<string | undefined>;
  /** Lets notifications reach this phone, or keeps them away until they are let in again. */
  setDelivery(isOn: boolean): void;
  /** Hears of every notification that is opened, the one that started the app included. Returns how to stop. */
  onOpened(listener: (data: NotificationData | undefined) => void): () => void;
};

export type UpdateStatus = 'checking' | 'downloading' | 'installing' | 'installed' | 'upToDate' | 'failed';

export type Updates = {
  /** Looks for an update, downloads it and restarts the app with it. Never fails: the last status tells the end. */
  sync(reports: {
    onStatus: (status: UpdateStatus) => void;
    onProgress: (received: number, total: number) => void;
    /** The restart waits for it. */
    beforeRestart: () => Promise<void>;
  }): Promise<void>;
  restart(): Promise<void>;
};

export type NetworkState = {
  /** Reports the state at once and after every change. Returns how to stop. */
  subscribe(listener: (online: boolean) => void): () => void;
  /** Looks anew and reports to everybody. */
  check(): Promise<unknown>;
};

/** A file on the phone, or one that the browser was handed. `type` is its MIME type, empty when nobody knows it. */
export type PickedFile = { uri: string; type: string; name: string; size: number };

export type AppendFile = (form: FormData, field: string, file: Omit<PickedFile, 'size'>) => Promise<void>;

export type PictureSource = ImageSourcePropType | string;

export type WebViewProps = {
  address: string;
  style?: StyleProp<ViewStyle>;
  onLoadStart?: () => void;
  /** Also after a page that failed. */
  onLoadEnd?: () => void;
};

export type HtmlViewProps = {
  html: string;
  contentWidth: number;
  baseStyle?: StyleProp<TextStyle>;
  /** By tag name, such as `{ p: { lineHeight: 24 } }`. */
  tagStyles?: Record<string, TextStyle>;
  tableBorders?: boolean;
  /** Gets http, https, mailto, tel and sms addresses only; the caller opens them. */
  onLinkPress: (address: string) => void;
  /** Gets the address of a picture that isn't a link. */
  onPicturePress?: (address: string) => void;
};

export type DateTimeMode = 'date' | 'time' | 'datetime';

export type DateTimePickerProps = {
  isVisible: boolean;
  mode: DateTimeMode;
  /** Where the picker starts; now, if there is none. */
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  confirmText: string;
  cancelText: string;
  /** Where only a day is picked, it gets a moment that lies on this day at the university, too. */
  onConfirm: (picked: Date) => void;
  onCancel: () => void;
};

export type FileStore = {
  /** Writes a document where the person finds it (Android: downloads); gives its place, for opening it. */
  saveDocument(name: string, base64: string): Promise<string>;
  openDocument(place: string): Promise<void>;
  /**
   * Puts the picture at this address into the phone's photo library, under a name with its ending. It is refused when the
   * person doesn't let the app do that. Browsers download it, or open it where its host lets no web page read it.
   */
  savePicture(address: string, name: string): Promise<'saved' | 'refused' | 'opened'>;
  /** Tells whether there was anything to clear. */
  clearCache(): Promise<boolean>;
};

export type PdfViewProps = {
  address: string;
  /** Told when there is no document to show. Drawn anew, the view asks for it again. */
  onFailed: () => void;
  /** Opens the document's links. Browsers do that by themselves. */
  onLinkPress?: (address: string) => void;
};

export type QrCameraHandle = { readAgain: () => void };

export type QrCameraProps = {
  ref?: Ref<QrCameraHandle>;
  /** Gets the text of the first code; the next is only read after `readAgain`. */
  onRead: (text: string) => void;
  /** Shown while the person refuses the camera. */
  deniedText: string;
  /** Drawn over the picture. */
  children?: ReactNode;
};

export type RichTextEditorHandle = { replaceHtml: (html: string) => void };

export type RichTextEditorProps = {
  ref?: Ref<RichTextEditorHandle>;
  startHtml?: string;
  /** Gets the whole HTML after every edit; an empty text when nothing is left. */
  onChange: (html: string) => void;
  /** Told with the whole editor when somebody enters it, and at every edit. */
  onTyping?: (editor: View) => void;
  placeholder?: string;
  placeholderColor?: string;
  isDisabled?: boolean;
  backgroundColor?: string;
  /** CSS of the text, such as "font-size: 14px; padding: 8px". */
  contentCss?: string;
  startHeight?: number;
  /** Of the box around the text, above the toolbar. */
  style?: StyleProp<ViewStyle>;
};

export type PageFrameHandle = { send: (text: string) => void };

/** A page of the app's own, shut off from the app but for messages. */
export type PageFrameProps = { ref: Ref<PageFrameHandle>; onMessage: (text: string) => void };

export type PagerProps = {
  index: number;
  /** Told of every swipe that leads to another page. */
  onIndexChange: (index: number) => void;
  pages: ReactNode[];
};
