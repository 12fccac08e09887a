import { Cause, Logger as EffectLogger, Formatter, Layer, References } from 'effect';
import { Logger } from '../logger/Logger';

const logger = new Logger('effect', { level: 'trace' });

const METHODS = {
  Error: logger.error,
  Warn: logger.warn,
  Info: logger.info,
  Debug: logger.debug,
  Trace: logger.trace,
};

/** Hands the log records of effect programs to the app's own loggers. */
export const effectLogger = EffectLogger.make<unknown, void>(({ message, logLevel, cause, fiber }) => {
  const write = Object.hasOwn(METHODS, logLevel) ? METHODS[logLevel as keyof typeof METHODS] : logger.log;
  const annotations = Object.entries(fiber.getRef(References.CurrentLogAnnotations));
  write(textOf(message), {
    fiber: fiber.id,
    ...(annotations.length > 0 && {
      annotations: Object.fromEntries(annotations.map(([name, value]) => [name, printable(value)])),
    }),
    ...(logLevel === 'Error' && cause.reasons.length > 0 && { cause: Cause.pretty(cause) }),
  });
});

const textOf = (message: unknown): string =>
  (Array.isArray(message) ? message : [message])
    .map((part) => (typeof part === 'string' ? part : Formatter.format(part)))
    .join(' ');

/** JSON, in which log files are written, has no form for these kinds. */
const printable = (value: unknown): unknown =>
  ['bigint', 'function', 'symbol'].includes(typeof value) ? String(value) : value;

export const LogService = {
  Live: Layer.merge(EffectLogger.layer([effectLogger]), Layer.succeed(References.MinimumLogLevel, 'Trace')),
};
