import type { Files } from '@/platform/files';
import type { SharedFile, ShareSheet } from '@/platform/shareSheet';

/** Downloads what the app shares, and remembers it. */
export class RecordingShareSheet implements ShareSheet {
  readonly shared: (SharedFile & { name: string; text: string })[] = [];
  /** People look for an app in it, until `close`. */
  staysOpen = false;
  close = (): void => {};
  private isOpen = false;

  constructor(private readonly files: Files) {}

  open = async (file: SharedFile): Promise<{ success: boolean; message: string }> => {
    if (this.isOpen) throw new Error('Another share request is being processed now');
    this.isOpen = true;
    try {
      return await this.share(file);
    } finally {
      this.isOpen = false;
    }
  };

  private async share(file: SharedFile): Promise<{ success: boolean; message: string }> {
    const path = file.url.replace(/^file:\/\//, '');
    const text = await this.files.readFile(path);
    const name = path.slice(path.lastIndexOf('/') + 1);
    this.shared.push({ ...file, name, text });
    if (globalThis.document) download(name, new Blob([text], { type: file.type }));
    if (this.staysOpen) {
      await new Promise<void>((resolve) => {
        this.close = resolve;
      });
    }
    return { success: true, message: '' };
  }
}

function download(name: string, content: Blob): void {
  const link = document.createElement('a');
  link.download = name;
  link.href = URL.createObjectURL(content);
  link.click();
  URL.revokeObjectURL(link.href);
}
