import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, Typography } from '@/design-system';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholderContainer } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** What a lock is good for, before there is one. */
export function SettingsAdminInfoScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const { adminStore } = useNetworkStore();
  const { header, description, activate } = tk.admin.settings.info;
  const choosePin = () => {
    adminStore.reset();
    navigate('SettingsAdminScreen');
  };
  return (
    <Screen
      title={t(header)}
      variant="center-aligned"
      backButton={isIOS ? 'back' : 'close'}
      modal={isIOS}
      ScreenFooterComponent={
        <BottomButton testID={testIds.network.lock.activate} justifyContent="center" onPress={choosePin}>
          {t(activate)}
        </BottomButton>
      }
    >
      <ScreenScrollView>
        <ImagePlaceholderContainer>
          <YieldingIllustration source={illustrations.lock} />
          <Typography align="center">{t(description)}</Typography>
        </ImagePlaceholderContainer>
      </ScreenScrollView>
    </Screen>
  );
}
