import { optional, transactionId, transition, uint8 } from './fields';

/** What ends every message that changes a state: its number, and how slowly and how much later (in 5 ms) it acts. */
export const change = [transactionId, ...optional(transition('transition'), uint8('delay'))] as const;

/** The time until a changing state reaches its target. */
export const remainingTime = transition('remainingTime');
