import { WIDTH } from '@/core/utils/sizing';
import type { ColorToken } from '@/platform/kit/theme';

type Outline =
  | { d: string }
  | { rect: [x: number, y: number, width: number, height: number, radius: number] }
  | { circle: [x: number, y: number, radius: number] };

/** One part of a drawing: filled, unless it is a line. */
export type Shape = Outline & {
  /** In place of the drawing's colour. */
  color?: ColorToken;
  /** The width of a part that is only a line. */
  line?: number;
  /** A border that makes a filled part stand out by half its width. */
  edge?: number;
  edgeColor?: ColorToken;
  /** Round ends and corners. */
  round?: boolean;
  opacity?: number;
  fillOpacity?: number;
};

export type Size = { width?: number; height?: number };

export type Drawing = {
  /** The texts it stands beside: written out, or keys of the text tables. */
  titles: string[];
  /** From the size that was asked for to the size that is drawn. */
  size: (width?: number, height?: number) => Size;
  /** Without one, a unit is a point, counted from the upper left corner. */
  viewBox?: string;
  /** Used unless another colour is asked for. */
  color?: ColorToken;
  /** Used whatever colour is asked for. */
  fixedColor?: ColorToken;
  /** Nothing is drawn outside this rectangle. */
  clip?: [x: number, y: number, width: number, height: number];
  /** In the component kit's steps. */
  topMargin?: number;
  shapes: Shape[];
};

/** A side that isn't asked for, or is 0, follows the window's width, so the drawing keeps its proportions. */
export const scaled =
  (designWidth: number, designHeight = designWidth) =>
  (width?: number, height?: number): Size => ({
    width: width || WIDTH(designWidth),
    height: height || WIDTH(designHeight),
  });

export const fixed =
  (width: number, height = width) =>
  (): Size => ({ width, height });
