import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { Scene } from '@/network/scenes/Scene';
import { ProcessScreenView, type ProcessScreenViewProps } from '@/ui/process/ProcessScreenView';

interface SceneProcessProps
  extends Pick<
    ProcessScreenViewProps<unknown>,
    'successInfo' | 'onPressSuccess' | 'onPressRetryLater' | 'onPressBack'
  > {
  scene: Scene;
  title: string;
  /** What is said of scenes, or of presets. */
  texts: typeof tk.scene.management.loading | typeof tk.settings.presets.progress;
}

/** Follows how the devices are told of a scene, one after the other. */
export const SceneProcessView = observer(function SceneProcessView({
  scene,
  texts: { success, unreachable, abort_alert },
  ...screenProps
}: SceneProcessProps) {
  const { t } = useTranslation();
  const { adding, deleting } = tk.scene.management.task;
  return (
    <ProcessScreenView
      process={scene.members.process}
      taskDescription={({ uiContext: { device, type } }) =>
        t(type === 'adding' ? adding : deleting, { deviceName: device.nameLabel })
      }
      problemTitle={t(unreachable.no_connection)}
      problemInfo={t(unreachable.info)}
      successTitle={t(success.title)}
      preventNavigatingBackTitle={t(abort_alert.title)}
      preventNavigatingBackInfo={t(abort_alert.description)}
      {...screenProps}
    />
  );
});
