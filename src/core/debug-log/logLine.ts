import type { LogRecord } from '../logger/Logger';

const SECRET_NAMES = /password|token|secret|authorization|cookie|payload|keys?$|pin$/i;
/** 128 bits in hexadecimal digits. Errors of a record that can't be read quote what stands in it. */
const MESH_KEYS = /\b[0-9a-f]{32}\b/gi;

/**
 * A record as one line of JSON. People share log files, so this is the last place to hold secrets back: an
 * error keeps only its name and message (an HTTP client's holds the request with its session token), and
 * what looks or is named like a secret is left out.
 */
export const logLine = (record: LogRecord): string => `${JSON.stringify(record, withoutSecrets)}\n`;

function withoutSecrets(this: Record<string, unknown>, name: string, value: unknown): unknown {
  if (SECRET_NAMES.test(name)) return '***';
  if (typeof value === 'string') return value.replace(MESH_KEYS, '***');
  const original = this[name];
  return original instanceof Error ? { name: original.name, message: original.message } : value;
}
