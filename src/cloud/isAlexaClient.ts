import type { Env } from '@/core/environment/Env';
import type { LinkedOAuthClient } from './client/records';

const ALEXA = 'linvo-mesh-homeskill';

/** Whether a linked service is the voice assistant. In development it goes by several names. */
export function isAlexaClient({ name }: Pick<LinkedOAuthClient, 'name'>, env: Pick<Env, 'isDev'>): boolean {
  return env.isDev ? /homeskill|alexa/i.test(name) : name === ALEXA;
}
