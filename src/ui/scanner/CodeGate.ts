const PAUSE_MS = 1000;

/** A camera reports a code again and again while it is in the picture; this lets one through each second. */
export class CodeGate {
  private acceptedAt = 0;

  accept(codes: readonly { text?: string }[]): string | undefined {
    const now = Date.now();
    const text = codes[0]?.text;
    if (!text || now - this.acceptedAt < PAUSE_MS) return undefined;
    this.acceptedAt = now;
    return text;
  }
}
