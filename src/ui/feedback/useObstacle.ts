import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useIsDemoModus } from '../stores/storeHooks';
import { useMissingRequirement } from './useMissingRequirement';
import { useVersionBlePermissionTranslations } from './useVersionBlePermissionTranslations';

/**
 * Why no device of the open network answers, whatever is done about its power: what the phone lacks. Demo networks need
 * no radio.
 */
export function useObstacle(): { title: string; info: string } | undefined {
  const { t } = useTranslation();
  const permission = useVersionBlePermissionTranslations();
  const isDemo = useIsDemoModus();
  const missing = useMissingRequirement();
  const { ble, no_ble, location } = tk.alert;
  switch (isDemo ? undefined : missing) {
    case 'location':
      return { title: t(location.title), info: t(tk.permissions.location.info) };
    case 'permissions':
      return { title: permission.missTitle, info: permission.info };
    case 'adapter':
      return { title: t(ble.title), info: t(no_ble.message) };
    default:
      return undefined;
  }
}
