import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle, type GestureStateEvent, isHeld } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { appState } from '@/platform/appState';
import { ActuatorDetail } from './ActuatorDetail';

const broad = createViewStyle({ minWidth: 200, height: 56, borderRadius: 28 });

/**
 * Moves a lift for as long as a finger or a key holds a button down. For screen readers one press starts it, and the next
 * one stops it.
 */
export function DeviceDetailLiftTV({ device }: { device: DeviceOfKind<'lift'> }) {
  const { t } = useTranslation();
  const motion = useRef<() => void>(undefined);
  const stop = useCallback(() => {
    if (!motion.current) return;
    motion.current = undefined;
    device.own.onPressLiftStop();
  }, [device]);

  // The page can go away under the finger: then nothing tells that it has been lifted.
  useFocusEffect(
    useCallback(() => {
      const unsubscribe = appState.onChange((state) => {
        if (state !== 'active') stop();
      });
      return () => {
        unsubscribe();
        stop();
      };
    }, [stop]),
  );

  const moving = (move: () => void) => {
    const start = () => {
      // A key that is held down repeats itself.
      if (motion.current === move) return;
      motion.current = move;
      move();
    };
    return {
      onHandlerStateChange: ({ nativeEvent }: GestureStateEvent) =>
        isHeld(nativeEvent.state) ? start() : stop(),
      onPressWithoutHold: () => (motion.current ? stop() : start()),
    };
  };
  const { up, down } = tk.device_settings.lift;
  return (
    <ActuatorDetail device={device}>
      <Button variant="filled" icon="ui/arrowUp" style={broad} {...moving(device.own.onPressLiftUp)}>
        {t(up)}
      </Button>
      <Button variant="filled" icon="ui/arrowDown" style={broad} {...moving(device.own.onPressLiftDown)}>
        {t(down)}
      </Button>
    </ActuatorDetail>
  );
}
