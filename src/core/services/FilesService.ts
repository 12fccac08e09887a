import { Data, Effect } from 'effect';
import { deviceInformation } from '@/platform/deviceInformation';
import { files } from '@/platform/files';
import { os } from '@/platform/os';
import { Logger } from '../logger/Logger';

const logger = new Logger('service:files');

export class FileError extends Data.TaggedError('FileError')<{ cause: unknown }> {}

const basename = (path: string, suffix = ''): string => {
  const name = path.slice(path.lastIndexOf('/') + 1);
  return suffix && name.endsWith(suffix) ? name.slice(0, -suffix.length) : name;
};

/** Pickers of iOS give an address where a path is wanted. */
const pathOfUri = (uri: string): string =>
  os.name === 'ios' ? decodeURIComponent(uri).slice('file://'.length) : uri;

const { paths, exists, mkdir, readDir, copyFile, writeFile, appendFile, readFile, unlink } = files;

/**
 * Where the system leaves its copies of files that somebody has picked or another app has sent: networks with all their
 * keys, and the keys of gateways.
 */
const copyFolders = [
  `${paths.DocumentDirectoryPath}/Inbox`,
  `${paths.DocumentDirectoryPath.replace(/[^/]*$/, 'tmp')}/${deviceInformation.bundleId}-Inbox`,
  `${paths.CachesDirectoryPath}/DocumentPicker`,
];

const leadsTo = (link: string, path: string): boolean =>
  decodeURIComponent(link).normalize().endsWith(path.normalize());

/** Deletes all that a folder holds, or some of it. Never rejects. */
async function emptyFolder(folder: string, isOver = (_path: string) => true): Promise<void> {
  try {
    if (!(await exists(folder))) return;
    for (const { path } of await readDir(folder)) if (isOver(path)) await unlink(path);
  } catch (error) {
    logger.error('a file could not be deleted', error instanceof Error ? error.name : undefined);
  }
}

const deleteCopies = async (isOver: (path: string) => boolean): Promise<void> => {
  for (const folder of copyFolders) await emptyFolder(folder, isOver);
};

export const fileService = {
  paths,
  exists,
  mkdir,
  readDir,
  copyFile,
  writeFile,
  appendFile,
  readFile,
  unlink,
  basename,
  emptyFolder,
  /** Copies that came at a bad moment were never read. The link may lead to one that is still to be. */
  deleteLeftCopies: (launchLink: string | null): Promise<void> =>
    deleteCopies((path) => !launchLink || !leadsTo(launchLink, path)),
  /** Reads a file that somebody has picked or another app has sent. The system's copy of it goes. */
  readFileUri: (uri: string): Effect.Effect<string, FileError> =>
    Effect.tryPromise({
      try: async () => {
        const path = pathOfUri(uri);
        logger.trace('read file from', path);
        try {
          return await files.readFile(path);
        } finally {
          await deleteCopies((copy) => leadsTo(uri, copy));
        }
      },
      catch: (cause) => new FileError({ cause }),
    }),
};

export type FileService = typeof fileService;
