/** A phone's connection. That the device has gone, the phone learns late. */
export class LateLink {
  /** Nobody has hung up. */
  isWanted = true;
  private hasGone = false;
  private hasEnded = false;

  constructor(
    private readonly closed: () => void,
    private readonly lossTime: () => number,
  ) {}

  /** What is sent goes nowhere. */
  get isLost(): boolean {
    return this.hasGone && !this.hasEnded;
  }

  /** The device has gone, or has let the phone go. */
  readonly lose = (): void => {
    this.hasGone = true;
    const lossTime = this.lossTime();
    if (this.isWanted && lossTime > 0) setTimeout(() => this.end(), lossTime);
    else this.end();
  };

  hangUp(): void {
    this.isWanted = false;
    if (this.isLost) this.end();
  }

  private end(): void {
    if (this.hasEnded) return;
    this.hasEnded = true;
    this.closed();
  }
}
