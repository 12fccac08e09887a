import { SecretKey } from './SecretKey';

/** The key of application messages, in the form of the configuration database. */
export interface ApplicationKeyJson {
  index: number;
  boundNetKey: number;
  /** 32 hexadecimal digits. */
  key: string;
  name?: string;
}

/** A key that lets its holders operate the models which are bound to it. */
export class ApplicationKey extends SecretKey {
  private constructor(
    index: number,
    hex: string,
    readonly boundNetKey: number,
    readonly name: string,
  ) {
    super(index, hex);
  }

  static fromJSON({ index, key, boundNetKey, name = '' }: ApplicationKeyJson): ApplicationKey {
    return new ApplicationKey(index, key, boundNetKey, name);
  }
}
