import { expect, test } from 'vitest';
import { privacyPolicy, termsOfUse } from './legalDocuments';

test.each([
  ['de', 'linvov2', 'Datenschutzerklärung der Linvo Mesh App', 'NUTZUNGSBEDINGUNGEN'],
  ['da', 'linvov2', 'Privacy policy of the Linvo Mesh App', 'TERMS OF USE'],
  ['en', 'ombrix', 'Datenschutzerklärung der Ombrix Mesh App', 'TERMS OF USE'],
])('whoever speaks %s and has the edition %s reads "%s"', (language, variant, policy, terms) => {
  expect(privacyPolicy(language, variant).title).toBe(policy);
  expect(termsOfUse(language).title).toMatch(terms);
});
