/*
 * Picks the wording for the Bluetooth permission by platform at load time and translates it when
 * the hook runs.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { isAndroid12AndNewer } from '../layout/platform';
import { illustrations } from '../pictures/illustrations';

const { ble_scan, location, nearby_devices } = tk.permissions;
const onAndroid = isAndroid12AndNewer ? nearby_devices : location;
/**
 * The copy made for iOS is a new object, so the comparison with location below holds on older
 * Android alone.
 */
const texts = isIOS ? { ...ble_scan, allow_button: ble_scan.settings } : onAndroid;

/** What the phone calls the permission to use Bluetooth. Older Android versions ask for the location. */
export function useVersionBlePermissionTranslations() {
  const { t } = useTranslation();
  return {
    title: t(texts.title),
    info: t(texts.info),
    buttonLabel: t(texts.allow_button),
    missTitle: t(texts.miss_title),
    illustration: texts === location ? illustrations.location.pin : illustrations.empty.scan,
  };
}
