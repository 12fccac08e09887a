/*
 * Offers the two ways of showing device details as rows of which one is selected, with a preview
 * below that follows the stored choice. A press saves the other value through the app store, and
 * the observer then draws both anew.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useSave } from '@/ui/screen/useSave';
import { SettingsPage } from '@/ui/settings/SettingsPage';
import { useAppStore } from '@/ui/stores/storeHooks';
import { DeviceDetailsPreview } from './DeviceDetailsPreview';

/**
 * Only text keys are kept at module level; they are translated at each render, so that a change of
 * language reaches them.
 */
const { title, extended, default: usual } = tk.settings.appearance.device_details;
const options = [
  [false, usual],
  [true, extended],
] as const;

/** How much the rows of devices tell. */
export const AppearanceDeviceDetailsScreen = observer(function AppearanceDeviceDetailsScreen() {
  const { t } = useTranslation();
  const { deviceDetailExtended, onSelectDeviceDetailsAppearance } = useAppStore();
  const { save } = useSave();
  return (
    <SettingsPage
      title={t(title)}
      variant="center-aligned"
      groups={[
        {
          rows: options.map(([isExtended, name]) => ({
            title: t(name),
            isSelected: deviceDetailExtended === isExtended,
            // A press on the selected row saves nothing.
            onPress: () => {
              if (deviceDetailExtended !== isExtended)
                void save(() => onSelectDeviceDetailsAppearance(isExtended));
            },
          })),
        },
      ]}
    >
      <DeviceDetailsPreview isExtended={deviceDetailExtended} />
    </SettingsPage>
  );
});
