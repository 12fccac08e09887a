import type { FileEntry, Files } from '@/platform/files';
import { InOrder } from '@/platform/InOrder';
import type { FileStore } from './FileStore';

const APP = '/data/user/0/de.orvanta.app.linvo.mesh';
const SCHEME = 'file://';

/** The phone's file system. As on a phone, a file needs its folder first. */
export class PhoneFiles implements Files {
  readonly paths = {
    CachesDirectoryPath: `${APP}/cache`,
    DocumentDirectoryPath: `${APP}/files`,
    ExternalStorageDirectoryPath: '/storage/emulated/0',
    MainBundlePath: `${APP}/bundle`,
  };
  private readonly order = new InOrder();

  constructor(private readonly store: FileStore) {}

  /** As on a phone that is new. */
  removeAll = (): Promise<void> => this.store.removeAll();

  exists = async (path: string): Promise<boolean> => {
    if (Object.values(this.paths).includes(path)) return true;
    const found = await this.store.sizes(path);
    return [...found.keys()].some((file) => file === path || file.startsWith(`${path}/`));
  };

  mkdir = (path: string): Promise<void> => this.store.replace(`${path}/`, '');

  readDir = async (path: string): Promise<FileEntry[]> => {
    if (!(await this.exists(path))) throw new Error(`There is no folder ${path}`);
    const sizes = new Map<string, number>();
    for (const [file, size] of await this.store.sizes(`${path}/`)) {
      const [name = '', ...inside] = file.slice(path.length + 1).split('/');
      if (name) sizes.set(name, inside.length > 0 ? 0 : size);
    }
    return [...sizes].map(([name, size]) => ({ name, path: `${path}/${name}`, size }));
  };

  copyFile = async (from: string, to: string): Promise<void> => this.writeFile(to, await this.readFile(from));

  writeFile = (path: string, text: string): Promise<void> =>
    this.order.run(path, async () => {
      const folder = path.slice(0, path.lastIndexOf('/'));
      if (!(await this.exists(folder))) throw new Error(`There is no folder ${folder}`);
      await this.store.replace(path, text);
    });

  appendFile = (path: string, text: string): Promise<void> =>
    this.order.run(path, () => this.store.append(path, text));

  readFile = (address: string): Promise<string> => {
    const path = address.startsWith(SCHEME) ? decodeURIComponent(address.slice(SCHEME.length)) : address;
    return this.order.run(path, async () => {
      const text = await this.store.read(path);
      if (text === undefined) throw new Error(`There is no file ${path}`);
      return text;
    });
  };

  unlink = (path: string): Promise<void> =>
    this.order.run(path, async () => {
      if (!(await this.exists(path))) throw new Error(`There is no file ${path}`);
      await this.store.remove(path);
    });
}
