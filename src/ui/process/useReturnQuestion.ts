import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useDialogs } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { useAlert } from '../screen/useAlert';
import { useDeviceStore } from '../stores/storeHooks';

const { title, description, own, foreign } = tk.provisioning.returning;

/**
 * Asks whether a device that seems to be back is the owner's, as soon as the work on the page has to know that, and
 * until somebody answers. For observers.
 */
export function useReturnQuestion(answer: (isOwn: boolean) => void): void {
  const { t } = useTranslation();
  const alert = useAlert();
  const dialogs = useDialogs();
  // The page below follows work of its own.
  const isFocused = useIsFocused();
  const question = useDeviceStore()?.returning.question;
  const device = isFocused ? question : undefined;
  const isCovered = dialogs.dialogs.length > 0;
  const ask = useEffectEvent(({ nameLabel: deviceName }: Device) =>
    alert({
      title: t(title),
      message: t(description, { deviceName }),
      buttons: [
        { text: t(foreign), style: 'cancel', onPress: () => answer(false) },
        { text: t(own), onPress: () => answer(true) },
      ],
    }),
  );
  useEffect(() => {
    if (device && !isCovered) ask(device);
  }, [device, isCovered]);
  useEffect(() => (device ? () => dialogs.hideAll() : undefined), [device, dialogs]);
}

interface Work {
  readonly state: { readonly type: string };
  retry(): void;
}

/**
 * The same for a page that follows one device. Answers whether the work has ended before the answer: it goes on with a
 * "yes".
 */
export function useReturnOf(node: MeshDbNode | undefined, work: Work | null): boolean {
  const returning = useDeviceStore()?.returning;
  const awaitsAnswer = () =>
    work?.state.type === 'error' && node !== undefined && returning?.isInQuestion(node) === true;
  const answer = (isOwn: boolean) => {
    const isWaiting = awaitsAnswer();
    returning?.answer(isOwn);
    if (isOwn && isWaiting) work?.retry();
  };
  useReturnQuestion(answer);
  return awaitsAnswer();
}
