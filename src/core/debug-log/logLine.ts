import type { LogRecord } from '../logger/Logger';

const SECRET_NAMES = /password|token|secret|authorization|cookie|keys?$/i;

/**
 * A record as one line of JSON. People share log files, so this is the last place to hold secrets back: an
 * error keeps only its name and message (an HTTP client's holds the request with its session token), and
 * what is named like a secret is left out.
 */
export const logLine = (record: LogRecord): string => `${JSON.stringify(record, withoutSecrets)}\n`;

function withoutSecrets(this: Record<string, unknown>, name: string, value: unknown): unknown {
  if (SECRET_NAMES.test(name)) return '***';
  const original = this[name];
  return original instanceof Error ? { name: original.name, message: original.message } : value;
}
