import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { InfoBox, InfoBoxButton, isIOS, useTheme } from '@/design-system';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { HelpViewController } from '../settings/help/HelpViewController';
import { helpEntry } from '../settings/help/help';

const { title, description, button_title } = tk.migration.help;

/** The page of the manual, in place of the devices. Every way out leads back to them. */
export function MigrationHelpScreenView({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  useLeaveGuard(onBack);
  return (
    <Screen title={t(title)} variant="center-aligned" modal={isIOS} onPressBackButton={onBack}>
      <ScreenScrollView>
        <HelpViewController help={helpEntry(t, tk.help.setup.migration, 'ui/upgrade')} />
      </ScreenScrollView>
    </Screen>
  );
}

/** What to do when a device can't be found. */
export function MigrationHelpInfoBox({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <InfoBox
      title={t(title)}
      description={t(description)}
      action1={<InfoBoxButton onPress={onPress}>{t(button_title)}</InfoBoxButton>}
      style={{ margin: spacing(2), marginBottom: spacing(1) }}
    />
  );
}
