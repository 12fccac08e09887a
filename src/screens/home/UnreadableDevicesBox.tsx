import { tk } from '@/core/translation';
import { listText } from '@/core/translation/listText';
import { useTranslation } from '@/core/translation/translations';
import { ErrorBox, observerFC } from '@/design-system';
import { useActiveNetwork } from '@/ui/stores/storeHooks';

/** Names the devices whose records are damaged, and says how they come back. */
export const UnreadableDevicesBox = observerFC('UnreadableDevicesBox', () => {
  const { t } = useTranslation();
  const nodes = useActiveNetwork()?.unreadableNodes ?? [];
  if (nodes.length === 0) return null;
  const { title, description, unnamed } = tk.home.damaged_devices;
  const names = new Set(nodes.map(({ name }) => name || t(unnamed)));
  return (
    <ErrorBox
      title={t(title, { count: nodes.length })}
      description={t(description, { names: listText([...names]) })}
      style={{ marginHorizontal: 16, marginVertical: 8 }}
      testID="home.damagedDevices"
    />
  );
});
