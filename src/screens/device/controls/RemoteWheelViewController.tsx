/*
 * Shows a single row with the present use of turning the wheel, and opens the page where it can be
 * changed. The use is derived from module.held on each render, so the row needs no group and keeps
 * no copy of the setting.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, observerFC, useDrawnColors } from '@/design-system';
import { priorityOf } from '@/devices/families/remotes/WheelControls';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';

/** What the control wheel changes besides the brightness. */
export const RemoteWheelViewController = observerFC<{ module: DeviceModule }>(
  'RemoteWheelVC',
  ({ module }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const { navigate } = useRootNavigation();
    // Passes ids and not the module itself, so the page has to look both up again.
    const chooseUse = useMigrationCheck(() =>
      navigate('RemoteWheelConfigScreen', { deviceId: module.device.id, moduleId: module.id }),
    );
    // The result of priorityOf indexes these texts directly, so each value it can return needs an
    // entry with a title here.
    const { wheel } = tk.device.remote;
    const primary = tokens['md.sys.color.primary'];
    return (
      <SettingsSection title={t(wheel.title)}>
        <SectionCell
          leftDetail={<CompatIcon kind="ui/circledArrowLeftRight-filled" color={primary} />}
          primary={t(wheel.left_right)}
          secondary={t(wheel[priorityOf(module.held)].title)}
          secondaryProps={{ numberOfLines: 1, style: { color: primary } }}
          rightDetail={<SectionChevron />}
          onPress={() => chooseUse()}
        />
      </SettingsSection>
    );
  },
);
