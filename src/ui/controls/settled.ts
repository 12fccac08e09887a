import { Logger } from '@/core/logger/Logger';

const logger = new Logger('comp:controls');

/** Ends with what a control's owner does about a value: when the lamp has been told, or could not be. */
export async function settled(work: unknown): Promise<void> {
  try {
    await work;
  } catch (error) {
    logger.warn('a lamp did not take the value of its control', error);
  }
}
