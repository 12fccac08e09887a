import countBy from 'lodash/countBy';
import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { JUNG_BUTTON_LAYOUT } from '@/devices/families/jung/jungProtocol';
import { switchFace } from '@/ui/switch-views/switchFaces';
import { Simulator } from '../home/Simulator';

const single = 'de.jung.wallswitch.1button.mains';
const double = 'de.jung.wallswitch.2button.mains';

test.each<[type: DeviceType, layout?: keyof typeof JUNG_BUTTON_LAYOUT]>([
  ['com.orvanta.wallswitch'],
  ['com.orvanta.wallswitch.us'],
  ['com.orvanta.multisensor'],
  ['de.fela.wallswitch.4button.mains'],
  ['com.orvanta.enocean.switch.single'],
  ['com.orvanta.enocean.switch.double'],
  [single, 'singleGangButtons'],
  [single, 'singleGangRocker'],
  [double, 'doubleGangButtonsButtons'],
  [double, 'doubleGangRockerButtons'],
  [double, 'doubleGangButtonsRocker'],
  [double, 'doubleGangRockerRocker'],
])('%s %s has its buttons where the app pictures them', (type, layout) => {
  const settings = layout && { buttonLayout: JUNG_BUTTON_LAYOUT[layout] };
  const { controls } = new Simulator().add(type, settings);
  const columns = Object.values(countBy(controls, ({ column }) => column));
  expect(columns).toEqual(switchFace({ type, layout }).columns);
});
