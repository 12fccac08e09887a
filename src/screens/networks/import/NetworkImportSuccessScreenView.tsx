import uniq from 'lodash/uniq';
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { useNetworkStore } from '@/ui/stores/storeHooks';

const UNNAMED = {
  device: tk.home.damaged_devices.unnamed,
  group: tk.group_management.default.group_name,
  room: tk.group_management.default.room_name,
  scene: tk.group_management.preset.scene,
  schedule: tk.schedule.edit.title_new,
};

/** Also names what nobody could read of the network. */
export const NetworkImportSuccessScreenView = observer(function NetworkImportSuccessScreenView({
  subtitle,
  onCloseScreen,
}: {
  subtitle?: string;
  onCloseScreen: () => void;
}) {
  const { t } = useTranslation();
  const { leftOut } = useNetworkStore().imports;
  const texts = tk.network_import.import;
  const names = uniq(leftOut.map(({ kind, name }) => name || t(UNNAMED[kind])));
  const lines = names.length > 0 ? ['', t(texts.left_out), ...names.map((name) => `- ${name}`)] : [];
  return (
    <ScreenSuccessView
      title={t(tk.common.success)}
      subtitle={[subtitle ?? t(texts.success_description), ...lines].join('\n')}
      onPressSuccess={onCloseScreen}
      onBack={onCloseScreen}
    />
  );
});
