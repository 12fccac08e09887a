import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, useTheme } from '@/design-system';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';
import { Legal } from './Legal';
import type { LegalDocument } from './LegalDocument';

interface LegalScreenViewProps {
  kind: 'privacy' | 'terms';
  legals: LegalDocument;
}

export function LegalScreenView({ kind, legals }: LegalScreenViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { container, scrollview } = testIds.settings[kind];
  return (
    <Screen title={t(tk.settings.item[kind])} modal={isIOS} testID={container}>
      <ScreenScrollView testID={scrollview}>
        <Legal legals={legals} padding={spacing(2)} />
      </ScreenScrollView>
    </Screen>
  );
}
