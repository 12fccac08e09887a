import { legalDe } from './documents/legalDe';
import { legalEn } from './documents/legalEn';
import { privacyDe } from './documents/privacyDe';
import { privacyEn } from './documents/privacyEn';
import { privacyOmbrixDe } from './documents/privacyOmbrixDe';
import type { LegalDocument } from './LegalDocument';

const isGerman = (language: string) => language.startsWith('de');

export const termsOfUse = (language: string): LegalDocument => (isGerman(language) ? legalDe : legalEn);

/** The developer's own edition of the app has one policy, in German. */
export function privacyPolicy(language: string, variant: string): LegalDocument {
  if (variant === 'ombrix') return privacyOmbrixDe;
  return isGerman(language) ? privacyDe : privacyEn;
}
