/*
 * Lays out the ports of a box in a row and puts a tile over them for each plugged-in entry. Ports
 * and tiles get the same slot size, derived from the page width, so that they line up. A press on
 * a port is reported with its slot number, while tiles act on their entries directly. On iOS the
 * reset button follows below the row.
 */
import { StyleSheet, View } from 'react-native';
import { requiredSlotCountForType } from '@/catalogue/deviceTypes';
import {
  Divider,
  HStack,
  isIOS,
  observerFC,
  usePageWidth,
  useStripStyle,
  useTheme,
  VStack,
} from '@/design-system';
import type { ConfigEntry } from '@/devices/box/ConfigEntry';
import type { PortPlan } from '@/devices/box/PortPlan';
import { AnimatedBackground } from './AnimatedBackground';
import { DeviceConfigActiveSlot } from './DeviceConfigActiveSlot';
import { DeviceConfigResetButtonViewController } from './DeviceConfigResetButtonViewController';
import { Slot } from './Slot';
import { SLOT_SPACING, STRIP_MARGIN, slotSizeIn } from './slotLayout';

interface DeviceConfigSlotsViewProps {
  /**
   * Counted from 0. Tiles are placed by their first slot from the left edge, so the list has to
   * start at 0 and have no gaps for them to meet their ports.
   */
  availableSlots: readonly number[];
  /**
   * Null and undefined entries get no tile and take no port.
   */
  activeSlots: readonly (ConfigEntry | null | undefined)[];
  /** Where the next device is going to be plugged in. */
  highlightedSlot?: number;
  onPressSlot: (slot: number) => void;
  editable: boolean;
  testID?: string;
  plan?: PortPlan | null;
}

/** The ports of a box side by side, and over them what is plugged in. */
export const DeviceConfigSlotsView = observerFC<DeviceConfigSlotsViewProps>(
  'DeviceConfigSlotsView',
  ({ availableSlots, activeSlots, highlightedSlot, onPressSlot, editable, testID, plan }) => {
    const { tokens } = useTheme();
    const slotSize = slotSizeIn(usePageWidth());
    // A selected tile takes the highlight away from the port, so the two are not marked at once.
    const isAnySelected = activeSlots.some((entry) => entry?.selected);
    // The inner View holds both ports and tiles because the tiles are positioned absolutely within
    // it. They come after the ports and so lie on top. Their key is the entry's id, not its slot:
    // a moved tile stays mounted and can slide to its new place.
    return (
      <AnimatedBackground style={styles.strip}>
        <VStack alignItems="center" paddingTop={STRIP_MARGIN}>
          <View>
            <HStack spacing={SLOT_SPACING} role="radiogroup">
              {availableSlots.map((slot) => (
                <Slot
                  key={slot}
                  slotSize={slotSize}
                  label={String(slot + 1)}
                  isTaken={activeSlots.some((entry) => entry?.usedSlots.includes(slot))}
                  isHighlighted={!isAnySelected && slot === highlightedSlot}
                  onPress={() => onPressSlot(slot)}
                />
              ))}
            </HStack>
            {activeSlots.map((entry) =>
              entry ? (
                <DeviceConfigActiveSlot
                  key={entry.id}
                  config={entry}
                  slotCount={requiredSlotCountForType(entry.type)}
                  slotSize={slotSize}
                  slotSpacing={SLOT_SPACING}
                  editable={editable}
                  testID={testID}
                />
              ) : null,
            )}
          </View>
          {isIOS ? <DeviceConfigResetButtonViewController plan={plan} /> : null}
        </VStack>
        <Divider style={[useStripStyle(), { backgroundColor: tokens['md.sys.color.surface-variant'] }]} />
      </AnimatedBackground>
    );
  },
);

// What is dragged lies over the page below.
const styles = StyleSheet.create({ strip: { zIndex: 1 } });
