declare module 'svg2ttf' {
  /** Makes a TrueType font of an SVG font. `ts` is the time of its making, in seconds. */
  export default function svg2ttf(
    svgFont: string,
    options: { ts: number; version: string },
  ): { buffer: Uint8Array };
}

declare module 'pathkit-wasm/bin/pathkit.js' {
  /** A verb and its coordinates. A conic's last number is its weight. */
  export type PathCommand = number[];

  export interface SkPath {
    /** Moves each point by a matrix, given row by row. */
    transform(...matrix: number[]): SkPath;
    stroke(options: { width: number; cap: unknown; join: unknown }): SkPath | null;
    op(other: SkPath, operation: unknown): SkPath | null;
    toCmds(): PathCommand[];
  }

  export interface PathKit {
    NewPath(): SkPath;
    FromSVGString(d: string): SkPath | null;
    StrokeCap: { ROUND: unknown };
    StrokeJoin: { ROUND: unknown };
    PathOp: { UNION: unknown; DIFFERENCE: unknown };
  }

  export default function PathKitInit(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
