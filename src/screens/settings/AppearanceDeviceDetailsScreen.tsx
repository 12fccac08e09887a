import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useOperation } from '@/ui/buttons/useOperation';
import { SettingsPage } from '@/ui/settings/SettingsPage';
import { useAppStore } from '@/ui/stores/storeHooks';
import { DeviceDetailsPreview } from './DeviceDetailsPreview';

const { title, extended, default: usual } = tk.settings.appearance.device_details;
const options = [
  [false, usual],
  [true, extended],
] as const;

/** How much the rows of devices tell. */
export const AppearanceDeviceDetailsScreen = observer(function AppearanceDeviceDetailsScreen() {
  const { t } = useTranslation();
  const { deviceDetailExtended, onSelectDeviceDetailsAppearance } = useAppStore();
  const change = useOperation(() => onSelectDeviceDetailsAppearance(!deviceDetailExtended));
  return (
    <SettingsPage
      title={t(title)}
      variant="center-aligned"
      groups={[
        {
          rows: options.map(([isExtended, name]) => ({
            title: t(name),
            isSelected: deviceDetailExtended === isExtended,
            onPress: () => {
              if (deviceDetailExtended !== isExtended) change.run();
            },
          })),
        },
      ]}
    >
      <DeviceDetailsPreview isExtended={deviceDetailExtended} />
    </SettingsPage>
  );
});
