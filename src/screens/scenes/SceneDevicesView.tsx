import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListHeader, observerFC, useTheme, VStack } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useRowsInTurn } from '@/ui/lists/useRowsInTurn';
import { SceneDeviceListItem } from './SceneDeviceListItem';

/** The devices of a scene, each with what it does in it. */
export const SceneDevicesView = observerFC<{ scene: Scene }>('SceneDevicesView', ({ scene }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <VStack>
      <ListHeader>{t(tk.common.devices)}</ListHeader>
      <VStack spacing={spacing(1)}>
        {useRowsInTurn(scene.deviceList).map((device) => (
          <SceneDeviceListItem key={device.id} device={device} setting={scene.deviceSettings[device.id]!} />
        ))}
      </VStack>
    </VStack>
  );
});
