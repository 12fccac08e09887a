import { Effect, Option } from 'effect';
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx';
import type { FileEntry } from '@/platform/files';
import { buildSettings } from '../environment/buildSettings';
import type { Env } from '../environment/Env';
import { Logger, type LogRecord, logSettings as loggers } from '../logger/Logger';
import { runPromiseSafe } from '../runtime/linvoRuntime';
import type { FileService } from '../services/FilesService';
import { MMKVService } from '../services/MMKVService';
import type { ShareFileService } from '../services/ShareService';
import { formatFileSize } from './formatFileSize';
import { logLine } from './logLine';

/** "errors" comes from earlier versions and counts as on. */
export type LogSettings = 'none' | 'errors' | 'all';

export interface LogFile {
  name: string;
  /** Ready to be shown, such as "1.50KB". */
  size: string;
}

interface DebugLogContext {
  env: Pick<Env, 'version' | 'platform'>;
  fileService: FileService;
  shareService: ShareFileService;
}

const logger = new Logger('store:debug');
/** More than a start of the app writes. */
const MOST_EARLY_RECORDS = 1000;

/** Writes the app's log to files that the user can share. */
export class DebugLogStore {
  static readonly settingsKey = 'DebugLogStore';

  logSettings: LogSettings = 'none';
  /** The finished files, the newest first. */
  logFiles: readonly LogFile[] = [];
  currentLogfile?: string = undefined;
  private lastAppend = Promise.resolve();
  /** Of the time before it is known whether there is a file to write. */
  private earlyRecords: LogRecord[] = [];

  constructor(private readonly ctx: DebugLogContext) {
    makeObservable<DebugLogStore, 'setLogSettings' | 'setLogFiles'>(this, {
      logSettings: observable,
      logFiles: observableRef,
      currentLogfile: observable,
      setLogSettings: action,
      setLogFiles: action,
      setCurrentFile: action,
    });
    loggers.sinks.push(this.keepEarly);
  }

  get currentLogfilePath(): string | undefined {
    return this.currentLogfile && this.pathOf(this.currentLogfile);
  }

  /** Lists the files of former runs, and goes on logging when the last run did. */
  init(): Effect.Effect<void, never, MMKVService> {
    const start = Effect.gen({ self: this }, function* () {
      const storage = yield* MMKVService;
      const stored = yield* storage.getString(DebugLogStore.settingsKey);
      const settings = Option.getOrElse(stored, () => this.logSettings) as LogSettings;
      yield* this.storeSettings(settings);
      const entries = yield* this.readFolder();
      this.setLogFiles(entries.map(logFileOf).sort((a, b) => b.name.localeCompare(a.name)));
      if (settings === 'none') {
        this.takeEarlyRecords();
        return;
      }
      yield* Effect.tryPromise(() => this.startLogging()).pipe(Effect.withSpan('init.debugLog.startLogging'));
    });
    return Effect.catchCause(start, () => Effect.sync(() => logger.warn('the log files are out of reach')));
  }

  setSettings(settings: LogSettings): Promise<void> {
    return runPromiseSafe(this.storeSettings(settings));
  }

  setCurrentFile(name: string | undefined): void {
    this.currentLogfile = name;
  }

  async startLogging(): Promise<void> {
    const name = `log-${new Date().toISOString().replaceAll(':', '-')}.log`;
    this.setCurrentFile(name);
    await this.setSettings('all');
    try {
      await this.ctx.fileService.writeFile(this.pathOf(name), '');
    } catch (error) {
      await this.showAsOff();
      throw error;
    }
    if (this.currentLogfile !== name) return;
    const earlyRecords = this.takeEarlyRecords();
    if (!loggers.sinks.includes(this.log)) loggers.sinks.push(this.log);
    this.introduce();
    logger.debug(`commit: ${buildSettings.commit}`);
    logger.debug(`platform: ${this.ctx.env.platform}`);
    for (const record of earlyRecords) this.log(record);
  }

  async stopLogging(): Promise<void> {
    loggers.sinks = loggers.sinks.filter((sink) => sink !== this.log);
    this.introduce();
    try {
      await this.listCurrentFile();
    } finally {
      await this.showAsOff();
    }
  }

  toggleLogging = (): Promise<void> =>
    this.logSettings === 'none' ? this.startLogging() : this.stopLogging();

  /** Takes the records of all loggers. Nobody waits for the disk, and what can't be written is lost. */
  log = (record: LogRecord): void => {
    const path = this.currentLogfilePath;
    if (!path) return;
    try {
      this.lastAppend = this.ctx.fileService.appendFile(path, logLine(record)).catch(() => {});
    } catch {
      // The record holds something that JSON has no form for.
    }
  };

  async shareFile(name: string): Promise<void> {
    const path = this.pathOf(name);
    const url = this.ctx.env.platform === 'android' ? `file://${path}` : path;
    await this.ctx.shareService.share('Logfile', url, 'text/plain');
  }

  /** Stops at the first file that can't be deleted; it and those after it stay in the list. */
  async deleteAll(): Promise<void> {
    for (const { name } of this.logFiles) {
      logger.verbose('delete', this.pathOf(name));
      await this.ctx.fileService.unlink(this.pathOf(name));
      this.setLogFiles(this.logFiles.filter((file) => file.name !== name));
    }
  }

  private keepEarly = (record: LogRecord): void => {
    if (this.earlyRecords.length < MOST_EARLY_RECORDS) this.earlyRecords.push(record);
  };

  private takeEarlyRecords(): readonly LogRecord[] {
    loggers.sinks = loggers.sinks.filter((sink) => sink !== this.keepEarly);
    return this.earlyRecords.splice(0);
  }

  private introduce(): void {
    logger.debug(`app version: ${this.ctx.env.version}`);
  }

  private async listCurrentFile(): Promise<void> {
    const name = this.currentLogfile;
    await this.lastAppend;
    const entries = await this.ctx.fileService.readDir(this.ctx.fileService.paths.CachesDirectoryPath);
    const entry = entries.find((candidate) => candidate.name === name);
    if (!entry) return;
    // In one step: the page lists the current file, too.
    runInAction(() => {
      this.setLogFiles([logFileOf(entry), ...this.logFiles]);
      this.setCurrentFile(undefined);
    });
  }

  private async showAsOff(): Promise<void> {
    this.setCurrentFile(undefined);
    await this.setSettings('none');
  }

  private setLogSettings(settings: LogSettings): void {
    this.logSettings = settings;
  }

  private setLogFiles(files: readonly LogFile[]): void {
    this.logFiles = files;
  }

  /** A failed write is no reason to refuse: the setting then lasts until the app ends. */
  private storeSettings(settings: LogSettings): Effect.Effect<void, never, MMKVService> {
    this.setLogSettings(settings);
    return MMKVService.use((storage) => storage.set(DebugLogStore.settingsKey, settings)).pipe(Effect.ignore);
  }

  private readFolder(): Effect.Effect<FileEntry[]> {
    const { fileService } = this.ctx;
    return Effect.tryPromise(() => fileService.readDir(fileService.paths.CachesDirectoryPath)).pipe(
      Effect.map((entries) => entries.filter(({ name }) => name.endsWith('.log'))),
      Effect.orElseSucceed(() => []),
      Effect.withSpan('init.debugLog.readDir'),
    );
  }

  private pathOf(name: string): string {
    return `${this.ctx.fileService.paths.CachesDirectoryPath}/${name}`;
  }
}

const logFileOf = ({ name, size }: FileEntry): LogFile => ({ name, size: formatFileSize(size) });
