import { Device } from './Device';

/** A device without a class of its own. */
export abstract class PlainDevice extends Device {
  readonly canBeFavorited = false;
}
