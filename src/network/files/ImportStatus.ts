import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { NetworkComparison } from '../versions/compareNetworks';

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
  /** Whoever has made it knew all that the phone knows. */
  isSuccessor: boolean;
  /** It has all devices but those that have left, and nothing in it is unreadable. */
  isComplete: boolean;
}

export type DownloadStatus =
  | Progress
  /** `errorUrl` is the link to try again; empty when there is none. */
  | { type: 'error'; reason: 'unknown' | 'wrongCode'; errorDate: number; errorUrl: string };
