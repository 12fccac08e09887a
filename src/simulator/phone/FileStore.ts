/** Where the simulated phone keeps the texts of its files. A file grows by pieces, so that a long log stays fast. */
export interface FileStore {
  append(path: string, text: string): Promise<void>;
  replace(path: string, text: string): Promise<void>;
  read(path: string): Promise<string | undefined>;
  remove(path: string): Promise<void>;
  removeAll(): Promise<void>;
  /** The size in bytes of each file whose path begins with the text. */
  sizes(beginning: string): Promise<Map<string, number>>;
}

export class MemoryFileStore implements FileStore {
  private readonly texts = new Map<string, string>();

  async append(path: string, text: string): Promise<void> {
    this.texts.set(path, (this.texts.get(path) ?? '') + text);
  }

  async replace(path: string, text: string): Promise<void> {
    this.texts.set(path, text);
  }

  async read(path: string): Promise<string | undefined> {
    return this.texts.get(path);
  }

  async remove(path: string): Promise<void> {
    this.texts.delete(path);
  }

  async removeAll(): Promise<void> {
    this.texts.clear();
  }

  async sizes(beginning: string): Promise<Map<string, number>> {
    const found = [...this.texts].filter(([path]) => path.startsWith(beginning));
    return new Map(found.map(([path, text]) => [path, new Blob([text]).size]));
  }
}
