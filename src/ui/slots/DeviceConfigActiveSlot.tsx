/*
 * Draws one plugged-in device as a tile over the row of ports, and turns gestures and screen
 * reader actions into calls on its config entry. Offset, elevation and interaction state are
 * shared values that the gesture worklets write, so a drag moves the tile without React renders.
 * The end of a drag only proposes a slot to onMove. The tile settles elsewhere when the entry's
 * firstSlot changes, which renders this observer again with a new place.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  GestureDetector,
  useExclusiveGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { InteractionState, observerFC, stepActions } from '@/design-system';
import type { ConfigEntry } from '@/devices/box/ConfigEntry';
import { DeviceTypeIcon } from '../device-icons/DeviceTypeIcon';
import { useTranslationService } from '../stores/storeHooks';
import { SlotActive } from './SlotActive';
import { tileWidth } from './slotLayout';

interface DeviceConfigActiveSlotProps {
  config: Pick<
    ConfigEntry,
    'type' | 'firstSlot' | 'selected' | 'fitsAt' | 'onMove' | 'onPressToggle' | 'onPressRemove'
  >;
  slotCount: number;
  slotSize: number;
  slotSpacing: number;
  editable?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const REST = 3;
const LIFTED = 5;
const home = { mass: 1, stiffness: 200, damping: 20 };

/** Something on the ports of a box. It is dragged to others, and pressed to be chosen or unplugged. */
export const DeviceConfigActiveSlot = observerFC<DeviceConfigActiveSlotProps>(
  'DeviceConfigActiveSlot',
  ({ config, slotCount, slotSize, slotSpacing, editable = true, testID, style }) => {
    const { t } = useTranslation();
    const translationService = useTranslationService();
    // The handlers are called detached from config, so they must not depend on `this`.
    const { type, firstSlot, selected, onMove, onPressToggle, onPressRemove } = config;
    // Slots count from 0 but are spoken from 1: three slots from first slot 2 are read as 3–5.
    const portsFrom = (first: number) =>
      t(tk.common.spoken.port, { number: slotCount > 1 ? `${first + 1}–${first + slotCount}` : first + 1 });
    // Phones' screen readers offer them by name.
    const moves = [
      { name: 'ArrowLeft', to: firstSlot - 1 },
      { name: 'ArrowRight', to: firstSlot + 1 },
    ].filter(({ to }) => config.fitsAt(to));
    // From the left edge of one port to that of the next: 50 wide with a gap of 8 makes 58, so
    // first slot 2 lies at 116.
    const step = slotSize + slotSpacing;
    const place = firstSlot * step;
    const elevation = useSharedValue(REST);
    const offset = useSharedValue(place);
    const isDragged = useSharedValue(false);
    const state = useSharedValue(InteractionState.default);

    // Also runs when the slot size changes, for instance with the page width, as place depends on
    // both.
    useEffect(() => {
      offset.set(withTiming(place, { duration: 100 }));
    }, [offset, place]);

    // The gesture counts from where it is sure to be a drag, and the tile would trail behind the finger.
    const touchedAt = useSharedValue(0);
    const drag = usePanGesture({
      enabled: editable,
      onBegin: ({ absoluteX }) => {
        'worklet';
        touchedAt.set(absoluteX);
      },
      onActivate: () => {
        'worklet';
        elevation.set(LIFTED);
        isDragged.set(true);
        state.set(InteractionState.drag);
      },
      onUpdate: ({ absoluteX }) => {
        'worklet';
        offset.set(place + absoluteX - touchedAt.get());
      },
      onDeactivate: ({ absoluteX, canceled }) => {
        'worklet';
        elevation.set(REST);
        state.set(InteractionState.default);
        // Rounds to the nearest slot. With a step of 58, a tile from 116 dragged 40 to the right
        // gives 156 / 58 + 0.5 = 3.19, so slot 3. The result isn't clamped: a drag beyond either
        // end hands onMove a slot outside the row.
        const nearest = Math.floor((place + absoluteX - touchedAt.get()) / step + 0.5);
        // It goes home unless the new place is free: then the effect above leads it there.
        offset.set(
          withSpring(place, home, () => {
            // This is also called when another animation replaces the spring, so the tile loses
            // its raised zIndex either way.
            isDragged.set(false);
          }),
        );
        // Gesture worklets run on the UI thread, so the handler has to be scheduled on the
        // JavaScript side. A cancelled drag proposes nothing.
        if (!canceled) scheduleOnRN(onMove, nearest);
      },
    });
    const press = useTapGesture({
      enabled: editable,
      onBegin: () => {
        'worklet';
        state.set(InteractionState.press);
      },
      onActivate: () => {
        'worklet';
        scheduleOnRN(onPressToggle);
      },
      onFinalize: () => {
        'worklet';
        // A touch that became a drag ends the tap as well; without the check, that could wipe the
        // drag state.
        if (!isDragged.get()) state.set(InteractionState.default);
      },
    });
    // The order gives the drag precedence: the tap waits until the pan has failed.
    const gesture = useExclusiveGestures(drag, press);

    const position = useAnimatedStyle(() => ({
      transform: [{ translateX: offset.get() }],
      zIndex: isDragged.get() ? 10 : 1,
    }));
    // moves is already filtered by fitsAt, so a screen reader is offered just the steps the entry
    // accepts. When editable is false, these actions are left out and both gestures are disabled.
    return (
      <Animated.View style={[styles.tile, style, position]}>
        <GestureDetector gesture={gesture}>
          <Animated.View
            testID={testID}
            accessible
            role="button"
            aria-label={`${portsFrom(firstSlot)}, ${translationService.getDeviceNameForType(type)}`}
            aria-selected={selected}
            {...(editable && {
              ...stepActions((right) => onMove(firstSlot + right)),
              accessibilityActions: moves.map(({ name, to }) => ({ name, label: portsFrom(to) })),
            })}
          >
            <SlotActive
              elevation={elevation}
              stateValue={state}
              selected={selected}
              width={tileWidth(slotCount, slotSize, slotSpacing)}
              height={slotSize}
              onCancel={onPressRemove}
            >
              <DeviceTypeIcon deviceType={type} />
            </SlotActive>
          </Animated.View>
        </GestureDetector>
      </Animated.View>
    );
  },
);

/**
 * Every tile starts at the left edge, so translateX alone carries its horizontal position.
 */
const styles = StyleSheet.create({ tile: { position: 'absolute', top: 0, left: 0 } });
