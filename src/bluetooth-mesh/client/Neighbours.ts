/** Who hears the proxy itself, so that nobody else has to pass on what is for them. */
export class Neighbours {
  /** How many more nodes could have passed on what was heard of each. */
  private readonly reserves = new Map<number, number>();
  private highest = 0;
  private readonly asked = new Set<number>();
  private readonly far = new Set<number>();

  noteHeard(node: number, reserve: number): void {
    this.reserves.set(node, Math.max(reserve, this.reserves.get(node) ?? 0));
    this.highest = Math.max(reserve, this.highest);
    this.asked.delete(node);
  }

  /** Whether to ask the node as one. Who doesn't answer is none. */
  ask(node: number): boolean {
    if (this.asked.delete(node)) this.far.add(node);
    const isNear = this.reserves.get(node) === this.highest && !this.far.has(node);
    if (isNear) this.asked.add(node);
    return isNear;
  }
}
