/*
 * Fills the general page for missing permissions with what Bluetooth needs. The texts and the
 * picture come from a hook, the state and the request from the permissions store. The footer holds
 * one button, which either asks the system or opens the app's settings.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { links } from '@/platform/links';
import { useVersionBlePermissionTranslations } from '../feedback/useVersionBlePermissionTranslations';
import { BottomButton } from '../screen/BottomButton';
import { useStores } from '../stores/StoreContext';
import { testIds } from '../testIds';
import { MissingPermissionsScreenView } from './MissingPermissionsScreenView';

/** Stands for a page that looks for devices. The system asks once, iPhones by themselves; after that, only its settings help. */
export const BleMissingPermissionsScreenView = observerFC('BleMissingPermissionsScreenView', () => {
  const { t } = useTranslation();
  const { title, info, buttonLabel, illustration } = useVersionBlePermissionTranslations();
  // The handler is taken off the store and later called without it, so it must not depend on
  // `this`.
  const { didAskForBlePermissionsOnce, onPressRequestBlePermissions } = useStores().permissionsStore;
  const { allow, settings } = testIds.permissions.button;
  // Except on iOS, the button asks while `didAskForBlePermissionsOnce` is false and opens the
  // settings once it is true.
  return (
    <MissingPermissionsScreenView
      title={title}
      imagePlaceholder={illustration}
      imagePlaceholderTitle={info}
      ScreenFooterComponent={
        didAskForBlePermissionsOnce || isIOS ? (
          <BottomButton justifyContent="center" testID={settings} onPress={() => links.openAppSettings()}>
            {t(tk.permissions.ble_scan.settings)}
          </BottomButton>
        ) : (
          <BottomButton justifyContent="center" testID={allow} onPress={onPressRequestBlePermissions}>
            {buttonLabel}
          </BottomButton>
        )
      }
    />
  );
});
