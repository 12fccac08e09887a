import { expect, test } from 'vitest';
import { legalDe } from './documents/legalDe';
import { legalEn } from './documents/legalEn';
import { privacyDe } from './documents/privacyDe';
import { privacyEn } from './documents/privacyEn';
import { privacyOmbrixDe } from './documents/privacyOmbrixDe';
import { privacyPolicy, termsOfUse } from './legalDocuments';

test.each([
  ['de', 'linvov2', privacyDe, legalDe],
  ['da', 'linvov2', privacyEn, legalEn],
  ['en', 'ombrix', privacyOmbrixDe, legalEn],
])('whoever speaks %s and has the edition %s reads its documents', (language, variant, policy, terms) => {
  expect(privacyPolicy(language, variant)).toBe(policy);
  expect(termsOfUse(language)).toBe(terms);
});
