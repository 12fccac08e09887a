import { when } from 'mobx';
import { expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { openBench } from '@/simulator/bench/openBench';
import type { Comeback } from '@/simulator/home/SimulatedDevice';
import { type AutoOtaTask, autoOtaStateDebugDescription } from './AutoOtaTask';

const LAMP = 'com.orvanta.led.white';
const OLD = '5.1.0';
const NEW = '5.1.15';

/** A home with a lamp whose firmware is old, in a group of its own and a scene. */
async function openHome() {
  const bench = await openBench({ devices: [LAMP, LAMP] });
  const { nodes, hardware, otaStore } = bench;
  const [node] = nodes;
  const [lamp] = hardware;
  lamp!.record.memory.settings.firmware = OLD;
  node!.setFirmwareVersion(OLD);
  return { ...bench, node: node!, lamp: lamp!, task: () => otaStore.autoOtaTask! };
}

const settled = async (task: AutoOtaTask) => {
  await when(() => !task.isAtWork, { timeout: 300_000 });
  return autoOtaStateDebugDescription(task.state);
};

test.each<[Comeback, end: string]>([
  ['as a member', 'completeOta/proxy'],
  ['as a new device', 'complete'],
  ['without mesh service', 'error/notFoundAfterOta'],
  ['without firmware', 'error/updatingError'],
  ['silent', 'error/notFoundAfterOta'],
])('a lamp that comes back %s: %s', async (comeback, end) => {
  const home = await openHome();
  home.lamp.comeback = comeback;
  expect(home.otaStore.updateNode(home.node)).toBe(true);
  expect(await settled(home.task())).toBe(end);
});
