/*
 * Draws the icon of a found device as a button that asks the device to show itself. The provision
 * store has a single invitation task, and a tile takes its state from it when the ids match;
 * otherwise it stays normal. A press hands the peripheral to the store, and the progress of the
 * task comes back as the tile's blinking.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Peripheral } from '@/link/scan/Peripheral';
import type { IdentificationTask } from '@/pipelines/provisioning/IdentificationTask';
import { CARD_TILE_STYLE } from '@/ui/layout/rowLayout';
import { useProvisionStore } from '@/ui/stores/storeHooks';
import { type IdentifyButtonState, ListItemIdentifyDeviceButton } from './ListItemIdentifyDeviceButton';

/**
 * Keyed by the task's state types, so a state added there must get its look here before this
 * compiles.
 */
const buttonStates: Record<IdentificationTask['state']['type'], IdentifyButtonState> = {
  idle: 'invited',
  connecting: 'invited',
  inviting: 'invited',
  identified: 'identifying',
  canceled: 'normal',
  error: 'normal',
};

/** Lets a device show itself, so that people know which one it is. */
export const PeripheralIconViewController = observerFC<{ peripheral: Peripheral }>(
  'PeripheralIconViewController',
  ({ peripheral }) => {
    const { t } = useTranslation();
    const { invitationTask: task, onPressStartInvitation } = useProvisionStore();
    return (
      <ListItemIdentifyDeviceButton
        state={task?.peripheralId === peripheral.id ? buttonStates[task.state.type] : 'normal'}
        deviceType={peripheral.type}
        iconProps={darkIcons}
        aria-label={t(tk.common.spoken.find, { name: peripheral.displayName })}
        style={CARD_TILE_STYLE}
        onPress={() => onPressStartInvitation(peripheral)}
      />
    );
  },
);

/**
 * Kept outside the component, so that each render passes the same object.
 */
const darkIcons = { useLightIcons: false };
