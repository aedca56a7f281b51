declare module 'pathkit-wasm' {
  /** Its drawing steps change the path itself; null or false is a failure. */
  export interface Path {
    transform(...matrix: [number, number, number, number, number, number, number, number, number]): Path;
    stroke(options: { width: number; cap: unknown; join: unknown }): Path | null;
    simplify(): boolean;
    op(other: Path, operation: unknown): boolean;
    toCmds(): number[][];
  }

  interface PathKit {
    FromSVGString(data: string): Path | null;
    StrokeCap: { ROUND: unknown };
    StrokeJoin: { ROUND: unknown };
    PathOp: { DIFFERENCE: unknown };
  }

  export default function load(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}

declare module 'svg2ttf' {
  type Options = { version?: string; ts?: number; description?: string; url?: string; copyright?: string };

  export default function svg2ttf(svgFont: string, options: Options): { buffer: Uint8Array };
}
