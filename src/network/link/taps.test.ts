import { expect, test, vi } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';
import { lifelikeMesh } from '@/simulator/home/Simulator';

const LAMPS = 20;
const TAPS = 30;
const PAUSE = 1000;

/** Milliseconds in which nobody notices that a lamp waits. */
const AT_ONCE = 300;

test.each(['old', 'newer', 'sound'] as const)(
  'in a large home of %s proxies, a lamp follows each tap at once, whatever the app is asking and telling meanwhile',
  async (proxies) => {
    const { deviceStore, hardware, network } = await openBench({
      devices: Array.from({ length: LAMPS }, () => 'com.orvanta.led.white' as const),
      mesh: { ...lifelikeMesh, proxies },
    });
    network.networkTaskScheduler.resume();
    const late: string[] = [];
    for (let tap = 0; tap < TAPS; tap += 1) {
      const index = (7 * tap) % LAMPS;
      const wasOn = hardware[index]!.isOn;
      const pressed = deviceStore.realDevices[index]!.output.onPressUiToggleDevice();
      await vi.advanceTimersByTimeAsync(AT_ONCE);
      if (hardware[index]!.isOn === wasOn) late.push(`tap ${tap}`);
      await pressed;
      await vi.advanceTimersByTimeAsync(PAUSE);
    }
    expect(late).toEqual([]);
  },
);
