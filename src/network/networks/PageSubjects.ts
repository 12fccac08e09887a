/**
 * Objects that a page may be about: listed ones, new ones that nobody has saved yet, and the one that was deleted last,
 * since the page that follows a deletion may open after its end.
 */
export class PageSubjects<Subject extends { readonly id: string }> {
  private readonly subjects = new Map<string, Subject>();
  private lastDeleted?: string;

  add(subject: Subject): void {
    this.subjects.set(subject.id, subject);
  }

  find(id: string): Subject | undefined {
    return this.subjects.get(id);
  }

  noteDeletion({ id }: Subject): void {
    if (this.lastDeleted !== undefined && this.lastDeleted !== id) this.subjects.delete(this.lastDeleted);
    this.lastDeleted = id;
  }

  [Symbol.iterator](): Iterator<Subject> {
    return this.subjects.values();
  }
}
