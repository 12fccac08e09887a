/*
 * Shows the brightness control of a group and, below it, buttons for the colour and temperature
 * pages its members call for. Brightness goes straight to group.output.light, while the buttons
 * just call back to the owner of the view. Rooms get extra checks for a required migration that
 * groups don't.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, HStack, observerFC, useTheme, VStack } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import {
  ActionSelectionButtonColor,
  ActionSelectionButtonColorRun,
  ActionSelectionButtonTunable,
} from '@/ui/controls/actionSelectionButtons';
import { BrightnessControl } from '@/ui/controls/BrightnessControl';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

const wrapping = createViewStyle({ flexWrap: 'wrap' });

interface GroupLightControllsProps {
  /**
   * With null the view renders nothing.
   */
  group: Group | null;
  onPressTunable: () => void;
  onPressColor: () => void;
  onPressColorRun: () => void;
}

/** Dims the lights of a group, and leads to what else its members can do. */
export const GroupLightControllsViewController = observerFC<GroupLightControllsProps>(
  'GroupLightControllsVC',
  ({ group, ...actions }) => (group ? <LightControls group={group} {...actions} /> : null),
);

/**
 * Kept apart from the null check above, so its hooks run only when there is a group. It may be
 * declared after its use because the name is first read at render time.
 */
const LightControls = observerFC<GroupLightControllsProps & { group: Group }>(
  'LightControls',
  ({ group, onPressTunable, onPressColor, onPressColorRun }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const network = useActiveNetwork();
    const isRoom = group.type === 'room';
    // Taken off its object and passed on as a plain function, so it has to work without a
    // receiver.
    const { onPressToggleGenericOnOff: toggle } = group.output;
    // The hook runs for groups as well, since hooks can't depend on a condition; only a room uses
    // the wrapped version.
    const toggleUnlessMigrating = useMigrationCheck(toggle);
    // Without an active network the chain gives undefined, which the negation turns into disabled.
    const disabled = !network?.link.isConnected;
    // One capable member is enough: in a group of three lamps with a single isCtl device, the
    // temperature button appears. A lone isHsl member brings both colour buttons. If neither is
    // found, the whole row is left out, and with it its spacing.
    const hasTemperature = group.members.devices.some(({ isCtl }) => isCtl);
    const hasColor = group.members.devices.some(({ isHsl }) => isHsl);
    return (
      <VStack alignItems="center" spacing={spacing(6)} testID={testIds.group.controls.container}>
        <BrightnessControl
          value={group.output.lightness}
          label={t(tk.device_settings.brightness)}
          useThumbIndicator={group.output.uiHasIndividualLightness}
          disabled={disabled}
          gestureDisabled={isRoom && network?.isMigrationRequired}
          isOn={group.output.isPowerOn}
          onValueChange={(lightness) => group.output.light.move({ lightness })}
          onComplete={(lightness) => group.output.light.release({ lightness })}
          onPress={isRoom ? toggleUnlessMigrating : toggle}
          testID={testIds.group.controls.brightness}
          onOffTestID={testIds.group.controls.toggle}
        />
        {hasTemperature || hasColor ? (
          <HStack justifyContent="center" spacing={spacing(1)} style={wrapping}>
            {hasTemperature ? (
              <ActionSelectionButtonTunable disabled={disabled} onPress={onPressTunable} />
            ) : null}
            {hasColor ? (
              <>
                <ActionSelectionButtonColor disabled={disabled} onPress={onPressColor} />
                <ActionSelectionButtonColorRun disabled={disabled} onPress={onPressColorRun} />
              </>
            ) : null}
          </HStack>
        ) : null}
      </VStack>
    );
  },
);
