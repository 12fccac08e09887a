import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { NetworkComparison } from './compareNetworks';

type Progress = { type: 'idle' } | { type: 'loading' } | { type: 'success' };

export type ImportStatus =
  | Progress
  | { type: 'error'; reason: 'unknown'; errorDate: number }
  /** The document comes from a newer app. */
  | { type: 'error'; reason: 'version'; maxSupportedVersion: number; foundVersion: number }
  /** The document has the id of a network on the phone, and other keys. */
  | { type: 'error'; reason: 'stranger'; name: string }
  /** The phone has this network already. */
  | Duplicate;

interface Duplicate {
  type: 'error';
  reason: 'duplicate';
  network: NetworkDocument;
  comparison: NetworkComparison;
  /** Somebody has made it of all that the phone has. */
  isSuccessor: boolean;
}

export type DownloadStatus =
  | Progress
  /** `errorUrl` is the link to try again; empty when there is none. */
  | { type: 'error'; reason: 'unknown' | 'wrongCode'; errorDate: number; errorUrl: string };
