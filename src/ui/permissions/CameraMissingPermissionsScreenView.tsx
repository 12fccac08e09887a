/*
 * Fills the general page for missing permissions with what the camera needs. The permissions store
 * tells whether the system has been asked, which decides between the button that asks and the one
 * that opens the app's settings. A page can hand in another button, which comes after that one and
 * makes the footer taller.
 */
import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, observerFC } from '@/design-system';
import { links } from '@/platform/links';
import { illustrations } from '../pictures/illustrations';
import { BottomButtonsContainer } from '../screen/footerButtons';
import { DEFAULT_FOOTER_HEIGHT, LARGE_FOOTER_HEIGHT } from '../screen/screenLayout';
import { useStores } from '../stores/StoreContext';
import { testIds } from '../testIds';
import { MissingPermissionsScreenView } from './MissingPermissionsScreenView';

interface CameraMissingPermissionsScreenViewProps {
  /** For pages that can do without a camera. */
  ContinueWithoutPermissionButton?: ReactNode;
}

/** Stands for a page that reads codes. The system asks once, iPhones by themselves; after that, only its settings help. */
export const CameraMissingPermissionsScreenView = observerFC<CameraMissingPermissionsScreenViewProps>(
  'CameraMissingPermissionsScreenView',
  ({ ContinueWithoutPermissionButton }) => {
    const { t } = useTranslation();
    const { didAskForCameraPermissionsOnce, onPressRequestCameraPermissions } = useStores().permissionsStore;
    // The label of the settings button is borrowed from `ble_scan`, so a new wording there changes
    // this page as well.
    const { camera, ble_scan } = tk.permissions;
    const { allow, settings } = testIds.permissions.button;
    // What counts for the height is whether a node was passed, not whether it draws something: an
    // element that renders nothing still gets `LARGE_FOOTER_HEIGHT`.
    return (
      <MissingPermissionsScreenView
        title={t(camera.title)}
        imagePlaceholder={illustrations.camera}
        imagePlaceholderTitle={t(camera.info)}
        bottomContainerHeight={ContinueWithoutPermissionButton ? LARGE_FOOTER_HEIGHT : DEFAULT_FOOTER_HEIGHT}
        ScreenFooterComponent={
          <BottomButtonsContainer alignItems="center">
            {didAskForCameraPermissionsOnce || isIOS ? (
              <Button variant="filled" testID={settings} onPress={() => links.openAppSettings()}>
                {t(ble_scan.settings)}
              </Button>
            ) : (
              <Button variant="filled" testID={allow} onPress={onPressRequestCameraPermissions}>
                {t(camera.allow_button)}
              </Button>
            )}
            {ContinueWithoutPermissionButton}
          </BottomButtonsContainer>
        }
      />
    );
  },
);
