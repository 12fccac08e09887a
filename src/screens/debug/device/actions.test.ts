import { expect, onTestFinished, test } from 'vitest';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { openBench } from '@/simulator/bench/openBench';
import { connectionActions } from './connectionActions';
import type { DebugAction } from './DebugAction';
import { modelActions } from './modelActions';
import { getNetworkTransmit, getRelay, resetNode, setUpActions } from './nodeActions';
import { sceneActions } from './sceneActions';
import { timeActions } from './timeActions';
import { vendorActions } from './vendorActions';

const titleOf = ({ title }: DebugAction): string => (typeof title === 'string' ? title : title.key);

test.each([
  {
    type: 'com.orvanta.led.rgb',
    actions: [...setUpActions, getRelay, getNetworkTransmit, ...modelActions.actions],
    lacks: ['Bind ctl', 'Get ctl', 'Set ctl default to 0'],
  },
  {
    type: 'com.orvanta.led.rgb',
    actions: [...connectionActions.actions, ...sceneActions.actions, ...timeActions.actions, resetNode],
    lacks: [],
  },
  {
    type: 'com.orvanta.24v.quendra.v2',
    actions: [...setUpActions, ...vendorActions.actions],
    lacks: ['internal:debug.vendor.set_scene_ids'],
  },
  { type: 'com.orvanta.gateway', actions: setUpActions, lacks: [] },
] as const)('$type answers what developers ask of it, and nothing printed holds a key', async (row) => {
  const { networkStore, network, deviceStore, document } = await openBench({ devices: [row.type] });
  const printed: unknown[] = [];
  const sink = (record: LogRecord) => printed.push(record);
  logSettings.sinks.push(sink);
  onTestFinished(() => void logSettings.sinks.splice(logSettings.sinks.indexOf(sink), 1));

  const marked: string[] = [];
  const subject = { device: deviceStore.devices[0]!, network, networkStore };
  for (const action of row.actions) {
    await action.press(subject).catch(() => marked.push(titleOf(action)));
    printed.push(networkStore.debug.debugMessage);
  }
  expect(marked).toEqual(row.lacks);

  const text = JSON.stringify(printed).toLowerCase();
  const { netKeys, appKeys, nodes, kvo_network } = document!;
  const keys = [netKeys[0]!.key, appKeys[0]!.key, nodes[0]!.deviceKey!, kvo_network.presharedKey];
  const isTold = (key: string) => text.includes(key.toLowerCase()) || text.includes(fromHex(key).join());
  expect(keys.filter(isTold)).toEqual([]);
  expect(text).toContain('devicedebug');
});
