import { observerFC } from '@/design-system';
import { SwitchButtons } from './SwitchButtons';
import type { PicturedSwitch } from './switchFaces';

interface ConfiguredSwitchProps {
  switchDevice: PicturedSwitch;
  /** Those that the switch has. The picture may show places for others. */
  buttons?: readonly number[];
  /** The outlined button. */
  activeButton?: number | null;
  /** Those with a dot. */
  markedButtons?: readonly number[];
  /** Told which button was pressed. The first one is 0, and has the number 1. */
  onPress: (index: number) => void;
}

/** A switch of any make, to choose one of its buttons. */
export const ConfiguredSwitch = observerFC<ConfiguredSwitchProps>(
  'ConfiguredSwitch',
  ({ switchDevice: { type, layout }, buttons, activeButton, markedButtons, onPress }) => (
    <SwitchButtons
      switchDevice={{ type, ...(layout && { layout }) }}
      isThere={(index) => buttons?.includes(index) ?? true}
      isActive={(index) => index === activeButton}
      isMarked={(index) => markedButtons?.includes(index) ?? false}
      onPress={onPress}
    />
  ),
);
