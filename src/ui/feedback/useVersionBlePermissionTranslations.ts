import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isAndroid12AndNewer } from '../layout/platform';

/** Older phones ask for the location when an app wants to use Bluetooth. */
export function useVersionBlePermissionTranslations() {
  const { t } = useTranslation();
  const texts = isAndroid12AndNewer ? tk.permissions.nearby_devices : tk.permissions.location;
  return {
    title: t(texts.title),
    info: t(texts.info),
    buttonLabel: t(texts.allow_button),
    missTitle: t(texts.miss_title),
  };
}
