declare module 'svg2ttf' {
  /** Makes a TrueType font of an SVG font. `ts` is the time of its making in seconds. */
  export default function svg2ttf(
    svgFont: string,
    options: { ts: number; version: string },
  ): { buffer: Uint8Array };
}

declare module 'pathkit-wasm/bin/pathkit.js' {
  /** A verb, then its coordinates; the last number of a conic is its weight. */
  export type PathCommand = number[];

  export interface SkPath {
    stroke(options: { width: number; cap: unknown; join: unknown }): SkPath | null;
    /** Moves each point by a matrix, given row by row. */
    transform(...matrix: number[]): SkPath;
    op(other: SkPath, operation: unknown): SkPath | null;
    simplify(): SkPath | null;
    toCmds(): PathCommand[];
    delete(): void;
  }

  export interface PathKit {
    NewPath(): SkPath;
    FromSVGString(d: string): SkPath | null;
    StrokeCap: Record<'ROUND' | 'BUTT', unknown>;
    StrokeJoin: Record<'ROUND' | 'MITER', unknown>;
    PathOp: Record<'UNION' | 'DIFFERENCE', unknown>;
    MOVE_VERB: number;
    LINE_VERB: number;
    QUAD_VERB: number;
    CONIC_VERB: number;
    CUBIC_VERB: number;
    CLOSE_VERB: number;
  }

  export default function PathKitInit(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
