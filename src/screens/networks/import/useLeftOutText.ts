import uniq from 'lodash/uniq';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useNetworkStore } from '@/ui/stores/storeHooks';

const UNNAMED = {
  device: tk.home.damaged_devices.unnamed,
  group: tk.group_management.default.group_name,
  room: tk.group_management.default.room_name,
  all: tk.group_management.all_devices,
  scene: tk.group_management.preset.scene,
  schedule: tk.schedule.edit.title_new,
};

/** What it returns names what nobody could read of the network that came last, if there is anything. */
export function useLeftOutText(): () => string | undefined {
  const { t } = useTranslation();
  const { imports } = useNetworkStore();
  return () => {
    const names = uniq(imports.leftOut.map(({ kind, name }) => name || t(UNNAMED[kind])));
    if (names.length === 0) return undefined;
    return [t(tk.network_import.import.left_out), ...names.map((name) => `- ${name}`)].join('\n');
  };
}
