import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isAndroid, isIOS, selectAndroidOrIOS, Typography } from '@/design-system';
import { useMigrationNavigation } from '@/ui/navigation/useRootNavigation';
import { BottomButtonsContainer } from '@/ui/screen/footerButtons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { MigrationInfoView } from './MigrationInfoView';
import { migrationWarnings } from './migrationWarnings';

const FOOTER_HEIGHT = selectAndroidOrIOS(128, 68);

/** Why a network of the former app has to be brought over before it can be changed. */
export const MigrationInfoScreen = observer(function MigrationInfoScreen() {
  const { t } = useTranslation();
  const { navigate } = useMigrationNavigation();
  const hasWarnings = migrationWarnings(useDeviceStore()).length > 0;
  const start = {
    testID: testIds.migration.button.next,
    onPress: () => navigate(hasWarnings ? 'MigrationWarningScreen' : 'MigrationRoomScreen'),
  };
  return (
    <Screen
      title={t(tk.migration.title)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={{ label: t(tk.common.next), ...start }}
      bottomContainerHeight={FOOTER_HEIGHT}
      ScreenFooterComponent={
        <BottomButtonsContainer>
          <Typography variant="bodySmall" textColor="hint" align="center">
            {t(tk.migration.info.hint)}
          </Typography>
          {isAndroid ? (
            <Button variant="filled" {...start}>
              {t(tk.common.start)}
            </Button>
          ) : null}
        </BottomButtonsContainer>
      }
    >
      <ScreenScrollView>
        <MigrationInfoView />
      </ScreenScrollView>
    </Screen>
  );
});
