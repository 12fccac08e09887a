import { Directory, File, Paths } from 'expo-file-system';
import { InOrder } from './InOrder';

export interface FileEntry {
  name: string;
  path: string;
  /** In bytes; 0 for a folder, which a phone would have to read through. */
  size: number;
}

/** Text files. A path is absolute, or a "file://" or "content://" address as a picker or a link gives it. */
export interface Files {
  /** Absolute paths without a closing slash. */
  readonly paths: {
    readonly CachesDirectoryPath: string;
    readonly DocumentDirectoryPath: string;
    /** Shared by all apps; Android only. */
    readonly ExternalStorageDirectoryPath: string;
    readonly MainBundlePath: string;
  };
  exists(path: string): Promise<boolean>;
  /** Makes the folder and those above it. */
  mkdir(path: string): Promise<void>;
  readDir(path: string): Promise<FileEntry[]>;
  /** Replaces a file that is there already, as `writeFile` does. */
  copyFile(from: string, to: string): Promise<void>;
  writeFile(path: string, text: string): Promise<void>;
  /** Calls for one file take effect in the order in which they were made. */
  appendFile(path: string, text: string): Promise<void>;
  readFile(path: string): Promise<string>;
  unlink(path: string): Promise<void>;
}

const order = new InOrder();
const SHARED_STORAGE = '/storage/emulated/0';

export const files: Files = {
  paths: {
    CachesDirectoryPath: pathOf(Paths.cache),
    DocumentDirectoryPath: pathOf(Paths.document),
    ExternalStorageDirectoryPath: SHARED_STORAGE,
    MainBundlePath: pathOf(Paths.bundle),
  },
  exists: async (path) => Paths.info(fileUrl(path)).exists,
  mkdir: async (path) => new Directory(fileUrl(path)).create({ intermediates: true, idempotent: true }),
  readDir: async (path) =>
    new Directory(fileUrl(path)).list().map((entry) => ({
      name: entry.name,
      path: pathOf(entry),
      size: entry instanceof File ? entry.size : 0,
    })),
  copyFile: (from, to) =>
    order.run(to, async () => new File(fileUrl(from)).copy(fileToWrite(to), { overwrite: true })),
  writeFile: (path, text) => order.run(path, async () => fileToWrite(path).write(text)),
  appendFile: (path, text) => order.run(path, async () => fileToWrite(path).write(text, { append: true })),
  readFile: (path) => order.run(path, () => new File(fileUrl(path)).text()),
  unlink: (path) => order.run(path, async () => new File(fileUrl(path)).delete()),
};

/** The library writes only into files that it may write already: in the storage of all apps, none that is new. */
function fileToWrite(path: string): File {
  const file = new File(fileUrl(path));
  if (path.startsWith(SHARED_STORAGE) && !file.exists) file.parentDirectory.createFile(file.name, null);
  return file;
}

function pathOf({ uri }: { uri: string }): string {
  return decodeURIComponent(uri.replace('file://', '')).replace(/\/$/, '');
}

/** The system's name for a path; an address stays as it is. */
export function fileUrl(path: string): string {
  return path.startsWith('/') ? `file://${path.split('/').map(encodeURIComponent).join('/')}` : path;
}
