import { useTranslation } from '@/core/translation/translations';
import { useEnv } from '@/ui/stores/storeHooks';
import { LegalScreenView } from './LegalScreenView';
import { privacyPolicy } from './legalDocuments';

export function AboutPrivacyScreen() {
  const { language } = useTranslation();
  const { variant } = useEnv();
  return <LegalScreenView kind="privacy" legals={privacyPolicy(language, variant)} />;
}
