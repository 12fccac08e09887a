/*
 * Presses the debug actions against simulated devices, without any user interface. The first test
 * checks which actions fail on which type of device, and that neither the messages nor the log
 * reveal a key. The second deletes a schedule from a device and checks that this is still known
 * after a restart. Each test opens a bench of its own, so nothing carries over between them.
 */
import { Time } from '@internationalized/date';
import { when } from 'mobx';
import { expect, onTestFinished, test } from 'vitest';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { openBench } from '@/simulator/bench/openBench';
import { connectionActions } from './connectionActions';
import type { DebugAction } from './DebugAction';
import { modelActions } from './modelActions';
import { getNetworkTransmit, getRelay, resetNode, setUpActions } from './nodeActions';
import { sceneActions } from './sceneActions';
import { timeActions } from './timeActions';
import { vendorActions } from './vendorActions';

const titleOf = ({ title }: DebugAction): string => (typeof title === 'string' ? title : title.key);

// The titles in lacks are those of the actions that must fail, in the order in which they are
// pressed. That order matters in itself: setting up comes before the models are used, and
// resetNode stands last because a node that was reset has left the network.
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
  // The log's sinks are shared by the whole module, so this one is taken out again even if the
  // test fails.
  onTestFinished(() => void logSettings.sinks.splice(logSettings.sinks.indexOf(sink), 1));

  const marked: string[] = [];
  const subject = { device: deviceStore.devices[0]!, network, networkStore };
  for (const action of row.actions) {
    // One at a time, since later actions build on earlier ones. A rejection is only noted, so that
    // the remaining actions still run.
    await action.press(subject).catch(() => marked.push(titleOf(action)));
    // Collected after each press, because the next one overwrites the message.
    printed.push(networkStore.debug.debugMessage);
  }
  expect(marked).toEqual(row.lacks);

  const text = JSON.stringify(printed).toLowerCase();
  const { netKeys, appKeys, nodes, kvo_network } = document!;
  const keys = [netKeys[0]!.key, appKeys[0]!.key, nodes[0]!.deviceKey!, kvo_network.presharedKey];
  // A key could show up as hex text or as a list of bytes: 0a0b would also be found as "10,11".
  // Both sides are in lower case, so the spelling of the hex digits doesn't matter.
  const isTold = (key: string) => text.includes(key.toLowerCase()) || text.includes(fromHex(key).join());
  expect(keys.filter(isTold)).toEqual([]);
  // Shows that the sink did receive the log. Without this, the check for keys would also pass if
  // nothing had been recorded.
  expect(text).toContain('devicedebug');
});

test('the app still knows after a restart that a device has lost all its schedules', async () => {
  const { networkStore, network, deviceStore, restart } = await openBench({
    devices: ['com.orvanta.led.rgb'],
  });
  const { scheduleStore, groupStore } = network;
  const id = scheduleStore.addSchedule({
    name: 'Night',
    target: {
      groupId: GroupId.make(groupStore.allGroup!.id),
      action: { type: SCHEDULE_ACTION.TURN_OFF },
    },
    start: NetworkTime(new Time(3)),
    transitionTime: { resolution: 0, steps: 0 },
    repeat: [],
    active: true,
  });
  // The schedule must have become active first, or there would be nothing for the device to lose.
  await when(() => scheduleStore.findScheduleById(id)!.state === 'active');
  const action = timeActions.actions.find(({ title }) => title === 'Delete All Schedules')!;
  await action.press({ device: deviceStore.devices[0]!, network, networkStore });
  // Read from the network that the restart returns, not from the store above, which would still
  // hold the state in memory.
  const schedule = (await restart()).network.scheduleStore.findScheduleById(id)!;
  // The bench has a single device, so exactly one is outstanding.
  expect([schedule.uiState, schedule.process?.outstandingDevices.length]).toEqual(['partially-active', 1]);
});
