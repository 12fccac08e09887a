import { useTranslation } from '@/core/translation/translations';
import { LegalScreenView } from './LegalScreenView';
import { termsOfUse } from './legalDocuments';

export function AboutLegalScreen() {
  const { language } = useTranslation();
  return <LegalScreenView kind="terms" legals={termsOfUse(language)} />;
}
