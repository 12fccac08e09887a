import type { Logger } from '@/core/logger/Logger';
import type { Member } from './members';

/** Goes to the issue tracker's own address. */
export interface TrackerRequest {
  path: string;
  headers: Record<string, string>;
  body: string;
}

/** What the app gives the feedback form to work with. */
export interface FeedbackEnvironment {
  shortcut: {
    /** Without a token nothing is sent. */
    token: string;
    projectId: number;
    epicId: number;
    /** In place of the sample `MEMBERS`. */
    members?: readonly Member[];
  };
  post: (request: TrackerRequest) => Promise<{ status: number; body: string }>;
  logger: Pick<Logger, 'debug' | 'info' | 'error'>;
}
