/** Who hears the proxy itself, so that nobody else has to pass on what is for them. */
export class Neighbours {
  private readonly asked = new Set<number>();
  private readonly far = new Set<number>();

  /** Whether the node is to be asked as one. The next time it isn't, if it hasn't answered by then. */
  ask(node: number): boolean {
    if (this.asked.delete(node)) this.far.add(node);
    if (this.far.has(node)) return false;
    this.asked.add(node);
    return true;
  }

  noteAnswer(node: number): void {
    this.asked.delete(node);
  }
}
