import { randomBytes } from '@/platform/random';
import { ModelUIController } from './ModelUIController';

/** Numbers its messages, so that devices act once on a message that reaches them twice. */
export class ModelUIControllerWithTransaction extends ModelUIController {
  /**
   * All controllers count together: a device may hear several of them. It drops what repeats the last message for some
   * seconds, in which the app may have been started anew.
   */
  private static transactionId = randomBytes(1)[0]!;

  /** Another number at each reading. Messages carry its lowest eight bits. */
  protected get nextTransactionId(): number {
    return ModelUIControllerWithTransaction.transactionId++;
  }
}
