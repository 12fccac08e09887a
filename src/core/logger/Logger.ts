export const LOG_LEVELS = ['trace', 'verbose', 'debug', 'info', 'warn', 'error'] as const;
export type LogLevel = (typeof LOG_LEVELS)[number];

export interface LogRecord {
  /** ISO 8601, UTC. */
  time: string;
  /** "log" is a plain record that no level holds back. */
  level: LogLevel | 'log';
  logger: string;
  message: string;
  context?: Record<string, unknown>;
  details?: unknown[];
  stack?: string[];
}

export type LogSink = (record: LogRecord) => void;

/** Settings shared by every logger of the app. */
export const logSettings = {
  minimumLevel: 'trace' as LogLevel,
  /** How many lines of the call stack a record carries. */
  stackSize: 0,
  sinks: [] as LogSink[],
};

interface LoggerOptions {
  level?: LogLevel;
  context?: Record<string, unknown>;
  prefix?: string;
}

/**
 * A named logger, one per module. Tasks and devices take a child with their own context and prefix.
 * Never pass it keys, passwords, tokens or whole records that hold them: users share log files.
 */
export class Logger {
  constructor(
    readonly name: string,
    private readonly options: LoggerOptions = {},
  ) {}

  child(options: LoggerOptions): Logger {
    return new Logger(this.name, {
      level: options.level ?? this.options.level,
      context: { ...this.options.context, ...options.context },
      prefix: (this.options.prefix ?? '') + (options.prefix ?? ''),
    });
  }

  trace = (message: string, ...details: unknown[]) => this.write('trace', message, details);
  verbose = (message: string, ...details: unknown[]) => this.write('verbose', message, details);
  debug = (message: string, ...details: unknown[]) => this.write('debug', message, details);
  info = (message: string, ...details: unknown[]) => this.write('info', message, details);
  warn = (message: string, ...details: unknown[]) => this.write('warn', message, details);
  error = (message: string, ...details: unknown[]) => this.write('error', message, details);
  log = (message: string, ...details: unknown[]) => this.write('log', message, details);

  private write(level: LogRecord['level'], message: string, details: unknown[]): void {
    if (logSettings.sinks.length === 0 || !this.passes(level)) return;
    const { context, prefix = '' } = this.options;
    const record: LogRecord = {
      time: new Date().toISOString(),
      level,
      logger: this.name,
      message: prefix + message,
      ...(context && Object.keys(context).length > 0 && { context }),
      ...(details.length > 0 && { details: details.map(readable) }),
      ...(logSettings.stackSize > 0 && { stack: callStack() }),
    };
    for (const sink of [...logSettings.sinks]) sink(record);
  }

  private passes(level: LogRecord['level']): boolean {
    if (level === 'log') return true;
    const rank = LOG_LEVELS.indexOf(level);
    const { level: own = 'trace' } = this.options;
    return rank >= LOG_LEVELS.indexOf(logSettings.minimumLevel) && rank >= LOG_LEVELS.indexOf(own);
  }
}

/** An error has no fields of its own in JSON, so its name and message are taken out here. */
function readable(detail: unknown): unknown {
  if (!(detail instanceof Error)) return detail;
  const { name, message } = detail;
  return { name, message, ...('_tag' in detail && { _tag: detail._tag }) };
}

function callStack(): string[] {
  const lines = new Error().stack?.split('\n').slice(4) ?? [];
  return lines.slice(0, logSettings.stackSize).map((line) => line.trim());
}
