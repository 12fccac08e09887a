/*
 * Stacks the parts of a channel that has a target: its group, the use of the wheel and the scene
 * buttons, with a hint at the end. It keeps no state and requires a group, so the caller has to
 * find one first and show something else if there is none.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { VStack } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { Group } from '@/network/groups/Group';
import { InfoParagraph } from '../frame/InfoParagraph';
import { RemoteButtonsViewController } from './RemoteButtonsViewController';
import { RemoteWheelViewController } from './RemoteWheelViewController';
import { TargetGroupViewController } from './TargetGroupViewController';

/** What a channel of a remote does. */
export function RemoteControls({ module, group }: { module: DeviceModule; group: Group }) {
  const { t } = useTranslation();
  return (
    <VStack>
      <TargetGroupViewController module={module} group={group} />
      <RemoteWheelViewController module={module} />
      <RemoteButtonsViewController module={module} />
      <InfoParagraph>{t(tk.device.remote.reset_channel_replacement)}</InfoParagraph>
    </VStack>
  );
}
