/*
 * Offers the two ways into the cloud below an illustration: one button opens the e-mail page of
 * the login, the other that of the registration. Both pass on this page's own route params as they
 * are, so an onLoginResetState given by whoever opened this page is still there for the pages
 * further along. The same value goes to useSkipLogin on each render.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS } from '@/design-system';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { BottomButtonsContainer } from '@/ui/screen/footerButtons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { LARGE_FOOTER_HEIGHT } from '@/ui/screen/screenLayout';
import { testIds } from '@/ui/testIds';
import { useSkipLogin } from './finishedSteps';

const { info } = tk.cloud;

/**
 * What the cloud is good for, and the ways in. Each step is a new page: one that is open already may lie below the page
 * that needs the login.
 */
export const CloudInfoScreen = observer(function CloudInfoScreen() {
  const { t } = useTranslation();
  const { push } = useCloudNavigation();
  // The default stands in for a page that was opened without params. Without it the read of
  // params.onLoginResetState below would throw, since there is no optional chaining here. In that
  // case the next page gets an empty object.
  const { params = {} } = useCloudRoute<'CloudInfoScreen'>();
  useSkipLogin(params.onLoginResetState);
  return (
    <Screen
      variant="center-aligned"
      title={t(info.title)}
      backButton="close"
      modal={isIOS}
      bottomContainerHeight={LARGE_FOOTER_HEIGHT}
      ScreenFooterComponent={
        <BottomButtonsContainer>
          <Button
            variant="filled"
            testID={testIds.cloud.login.button}
            onPress={() => push('CloudLoginEmailScreen', params)}
          >
            {t(info.login_button)}
          </Button>
          <Button
            testID={testIds.cloud.register.button}
            onPress={() => push('CloudRegisterEmailScreen', params)}
          >
            {t(info.register_button)}
          </Button>
        </BottomButtonsContainer>
      }
    >
      <ScreenScrollView>
        <ImagePlaceholder image={illustrations.devicecloud} title={t(info.description)} />
      </ScreenScrollView>
    </Screen>
  );
});
