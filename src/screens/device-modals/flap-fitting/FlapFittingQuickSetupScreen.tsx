/*
 * Asks whether a door is wood or glass and tells the device at once when a segment is selected.
 * The selection is kept in local state, so the control follows the tap without waiting for the
 * device. Finishing opens the device's page and sends the selection once more, through the same
 * function as a tap.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ButtonSegmented, createViewStyle, isIOS, useTheme, VStack } from '@/design-system';
import type { DoorType } from '@/devices/families/actuators/FlapFitting';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { Screen } from '@/ui/screen/Screen';
import { useLogger } from '@/ui/screen/useLogger';

const wide = createViewStyle({ width: '100%', maxWidth: 280 });

/** Asks for the door that the fitting holds. */
export const FlapFittingQuickSetupScreen = devicePage(
  'FlapFittingQuickSetupScreen',
  ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { navigate } = useRootNavigation();
    const logger = useLogger('FlapFittingQuickSetupScreen');
    // Starts as wood whatever the device holds, because nothing is read from device.own here.
    const [doorType, setDoorType] = useState<DoorType>('wood');
    // Marks the type first, then writes it. A failed write is logged and leaves the new type
    // marked, so the mark shows what was chosen, not what the device confirmed.
    const choose = (type: DoorType) => {
      setDoorType(type);
      device.own.setDoorType(type).catch((error) => logger.error('could not save the door', error));
    };
    const { title, wood, glass } = tk.device_settings.flap_fitting.door_type;
    return (
      <Screen
        variant="center-aligned"
        title={t(title)}
        backButton="close"
        modal={isIOS}
        confirm={{
          label: t(tk.common.finish),
          ios: { label: t(tk.common.save) },
          onPress: () => {
            navigate('DeviceScreen', { deviceId: device.id });
            // Needed for a user who never touches the segments: finishing straight away still
            // writes 'wood'. Nothing waits for the write, so the page changes even if it fails
            // later.
            choose(doorType);
          },
        }}
      >
        <VStack flex alignItems="center" justifyContent="center" spacing={spacing(2)} padding={spacing(4)}>
          <YieldingIllustration source={illustrations.flapFitting.wood} />
          <VStack style={wide}>
            <ButtonSegmented<DoorType>
              selectable={[
                { label: t(wood), value: 'wood' },
                { label: t(glass), value: 'glass' },
              ]}
              selected={doorType}
              onSelect={choose}
            />
          </VStack>
        </VStack>
      </Screen>
    );
  },
  'flapFitting',
);
