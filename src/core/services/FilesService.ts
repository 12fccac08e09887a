import { Context, Data, Effect, Layer, type Result } from 'effect';
import { type FileEntry, type Files, files } from '@/platform/files';
import { os } from '@/platform/os';
import { Logger } from '../logger/Logger';

const logger = new Logger('service:files');

export class FilesError extends Data.TaggedError('FilesError')<{ cause: unknown }> {}
export class FileError extends Data.TaggedError('FileError')<{ cause: unknown }> {}

type FilesEffect<Value> = Effect.Effect<Value, FilesError>;

const attempt = <Value>(call: () => Promise<Value>): FilesEffect<Value> =>
  Effect.tryPromise({ try: call, catch: (cause) => new FilesError({ cause }) });

const basename = (path: string, suffix = ''): string => {
  const name = path.slice(path.lastIndexOf('/') + 1);
  return suffix && name.endsWith(suffix) ? name.slice(0, -suffix.length) : name;
};

/** Pickers of iOS give an address where a path is wanted. */
const pathOfUri = (uri: string): string =>
  os.name === 'ios' ? decodeURIComponent(uri).slice('file://'.length) : uri;

export class FilesService extends Context.Service<
  FilesService,
  {
    exists(path: string): FilesEffect<boolean>;
    mkdir(path: string): FilesEffect<void>;
    readDir(path: string): FilesEffect<FileEntry[]>;
    copyFile(from: string, to: string): FilesEffect<void>;
    basename(path: string, suffix?: string): Effect.Effect<string>;
    writeFile(path: string, text: string): FilesEffect<void>;
    appendFile(path: string, text: string): FilesEffect<void>;
    readFile(path: string): FilesEffect<string>;
    readFileUri(uri: string): FilesEffect<string>;
    unlink(path: string): FilesEffect<void>;
    readonly paths: Files['paths'];
  }
>()('FilesService') {
  static readonly Live = Layer.sync(FilesService, () => ({
    exists: (path) => attempt(() => files.exists(path)),
    mkdir: (path) => attempt(() => files.mkdir(path)),
    readDir: (path) => attempt(() => files.readDir(path)),
    copyFile: (from, to) => attempt(() => files.copyFile(from, to)),
    basename: (path, suffix) => Effect.succeed(basename(path, suffix)),
    writeFile: (path, text) => attempt(() => files.writeFile(path, text)),
    appendFile: (path, text) => attempt(() => files.appendFile(path, text)),
    readFile: (path) => attempt(() => files.readFile(path)),
    readFileUri: (uri) => attempt(async () => files.readFile(pathOfUri(uri))),
    unlink: (path) => attempt(() => files.unlink(path)),
    paths: files.paths,
  }));
  /** Every file is there, and empty. */
  static readonly Mock = Layer.succeed(FilesService, {
    exists: () => Effect.succeed(true),
    mkdir: () => Effect.void,
    readDir: () => Effect.succeed([]),
    copyFile: () => Effect.void,
    basename: () => Effect.succeed(''),
    writeFile: () => Effect.void,
    appendFile: () => Effect.void,
    readFile: () => Effect.succeed(''),
    readFileUri: () => Effect.succeed(''),
    unlink: () => Effect.void,
    paths: {
      CachesDirectoryPath: '',
      DocumentDirectoryPath: '',
      ExternalStorageDirectoryPath: '',
      MainBundlePath: '',
    },
  });
}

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
  /** Never rejects: a failure is the answer's other side. */
  readFileUriAsync: (uri: string): Promise<Result.Result<string, FileError>> =>
    Effect.runPromise(Effect.result(fileService.readFileUri(uri))),
};

export type FileService = typeof fileService;
