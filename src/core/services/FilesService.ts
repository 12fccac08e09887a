import { Data, Effect } from 'effect';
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
  readFileUri: (uri: string): Effect.Effect<string, FileError> =>
    Effect.tryPromise({
      try: async () => {
        const path = pathOfUri(uri);
        logger.trace('read file from', path);
        return files.readFile(path);
      },
      catch: (cause) => new FileError({ cause }),
    }),
};

export type FileService = typeof fileService;
