import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { Time } from '@internationalized/date';
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { customDarkColors } from '@/core/colors/customColors';
import { mmkvService } from '@/core/services/MMKVService';
import type { ControlDevice } from '@/devices/parts/controls/DeviceControls';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { getSortedDaysOfWeek } from '@/mesh/schedules/daysOfWeek';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { fixRandomness } from '@/simulator/bench/evenings/fixRandomness';
import { Owner } from '@/simulator/bench/evenings/Owner';
import { openBench } from '@/simulator/bench/openBench';
import { livingRoom, newDevices } from '@/simulator/home/firstHome';

const { GENERIC_ON_OFF_CLIENT } = ModelId.mesh;

const HOME = resolve(import.meta.dirname, '../../src/simulator/home/firstHome.json');

async function connect({ controls }: ControlDevice, position: number, target: ModuleTarget): Promise<void> {
  const button = controls.modules[position]!;
  button.choose(target);
  button.onPressStartConfiguration();
  await when(() => !button.uiIsProcessing);
  expect(button.current).toEqual(target);
}

/** The owners of the first home set it up with the app. What they have then is what a first visit finds. */
test('the first home is furnished', async () => {
  fixRandomness();
  const written = vi.spyOn(mmkvService.mmkv, 'set');
  const bench = await openBench({ devices: livingRoom });
  const { deviceStore, network, simulator } = bench;
  const owner = new Owner(bench);
  const named = (name: string) => deviceStore.devices.find((device) => device.name === name)!;
  const [floor, ceiling, shelf, fairy] = ['Floor lamp', 'Ceiling light', 'Shelf light', 'Fairy lights'].map(
    named,
  );
  const [doorSwitch, sensor] = owner.controls;
  const room = owner.rooms[0]!;

  const dims = {
    tapTap: { type: 'none' },
    tapHold: { type: 'none' },
    hold: { type: 'brightnessUpDown' },
  } as const;

  expect(await owner.makeGroup('Reading corner', [floor!, shelf!])).toBe('done');
  const lamps = [floor!, ceiling!, shelf!, fairy!];
  /** Of what the lamps show. */
  const makeScene = async (name: string, icon: string, color: keyof typeof customDarkColors) => {
    const { draft } = network.sceneStore.createScene();
    draft.selection.choose(lamps);
    draft.onChangeSceneName(name);
    draft.onChangeIcon(icon);
    draft.onChangeColor(customDarkColors[color]);
    await draft.onPressConfirm();
  };
  await owner.switch(fairy!);
  await floor!.output.light.release({ lightness: 0.6, temperature: 0.1 });
  await ceiling!.output.light.release({ lightness: 0.5 });
  await shelf!.output.light.release({ lightness: 0.5, hue: 0.08, saturation: 0.9 });
  await makeScene('Dinner', 'scenes/dining', 'md.custom.color.orange');
  await floor!.output.light.release({ lightness: 0.12, temperature: 0 });
  await ceiling!.output.light.release({ lightness: 0 });
  await shelf!.output.light.release({ lightness: 0.25, hue: 0.72, saturation: 1 });
  await makeScene('Movie night', 'devices/tv', 'md.custom.color.purple');
  const [corner] = owner.groups;
  const [dinner, movie] = owner.scenes;

  const targets: ModuleTarget[] = [
    { type: 'group', groupId: corner!.id, tap: { type: 'toggle' }, ...dims },
    { type: 'group', groupId: room.id, isRoom: true, tap: { type: 'toggle' }, ...dims },
    { type: 'scene', sceneId: dinner!.id },
    { type: 'scene', sceneId: movie!.id },
  ];
  simulator.device('com.orvanta.wallswitch').wake();
  for (const [button, target] of targets.entries()) await connect(doorSwitch!, button, target);
  await doorSwitch!.mesh.testHealthFault();
  await connect(sensor!, 0, { type: 'group', groupId: room.id, isRoom: true, motion: { type: 'on' } });
  // A plug with a button is bought for what is plugged in.
  const plug = simulator.device('com.orvanta.socket.actuator').address!;
  await owner.rename(named('Switch 1'), 'Plug button');
  await fairy!.models.publishModelAsync(GENERIC_ON_OFF_CLIENT, plug, plug + 1);

  const { scheduleStore } = network;
  const id = scheduleStore.addSchedule({
    name: 'Evening light',
    target: { groupId: GroupId.make(corner!.id), action: { type: SCHEDULE_ACTION.TURN_ON } },
    start: NetworkTime(new Time(19, 30)),
    end: NetworkTime(new Time(22, 30)),
    transitionTime: { resolution: 0, steps: 0 },
    repeat: getSortedDaysOfWeek(),
    active: true,
  });
  await when(() => scheduleStore.findScheduleById(id)!.process?.done ?? false);
  for (const favourite of [...lamps, corner!, dinner!, movie!]) await favourite.setFavorite(true);
  // Whoever switches them on next sees bright, warm light.
  await floor!.output.light.release({ lightness: 1, temperature: 0.3 });
  await ceiling!.output.light.release({ lightness: 1 });
  await shelf!.output.light.release({ lightness: 0.5, hue: 0.1, saturation: 0.9 });
  for (const lamp of lamps) if (lamp.output.uiLightness > 0) await owner.switch(lamp);
  await network.store();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(simulator.devices.flatMap(({ outputs }) => outputs).filter(({ isOn }) => isOn)).toEqual([]);

  for (const type of newDevices) simulator.add(type);
  const { mmkv } = mmkvService;
  const keys = [...new Set(written.mock.calls.map(([key]) => key))].filter((key) => mmkv.getString(key));
  const home = {
    devices: Object.fromEntries(simulator.devices.map(({ id, record }) => [id, record])),
    app: Object.fromEntries(keys.map((key) => [key, JSON.parse(mmkv.getString(key)!)])),
  };
  writeFileSync(HOME, `${JSON.stringify(home, null, 1)}\n`);
});
