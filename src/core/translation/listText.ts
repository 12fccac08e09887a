import { useTranslation } from './translations';

/** Several names in a row. */
export const listText = (names: readonly string[]): string =>
  names.join(/^(ja|zh)/.test(useTranslation().language) ? '、' : ', ');
