import { isGatewayType } from '@/catalogue/deviceTypes';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { useTranslation } from '@/core/translation/translations';
import type { IconKind } from '@/design-system';
import { homeWifi } from '../../devices/homeWifi';
import type { Output } from '../../devices/outputs/Output';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import { givenNames } from './givenNames';
import { lightOf, type ShownLight } from './lightOf';
import { reaches } from './reaches';
import { words } from './words';

/** A lamp, a contact or a motor, as somebody sees it who stands before it. */
export interface OutputLook {
  name: string;
  icon: IconKind;
  isOn: boolean;
  state: string;
  light?: ShownLight;
  /** How long it takes until it looks like this, in milliseconds. */
  fade: number;
}

/** Everything that a card shows. Two equal looks need no new drawing. */
export interface DeviceLook {
  name: string;
  /** As phones see it. */
  signature: string;
  icon: IconKind;
  isMember: boolean;
  isPowered: boolean;
  /** Until somebody wakes it. */
  isAsleep: boolean;
  isBlinking: boolean;
  isBatteryLow: boolean;
  reach: SimulatedDevice['reach'];
  notes: string[];
  outputs: OutputLook[];
  /** With how bright it is before them, if they measure that. */
  controls: { name: string; lux?: number }[];
}

/** In the page's language. */
export const kindName = (type: DeviceType): string => getLocalizedDeviceDefaultName(type, useTranslation().t);

export function lookOf(device: SimulatedDevice): DeviceLook {
  const { type, record, isPowered, isBatteryLow, reach } = device;
  const notes: [string, boolean][] = [
    ['No power', !isPowered],
    // Always one of them, so that buttons stay in their place when a device wakes.
    [device.isAwake ? 'Awake' : 'Asleep', isPowered && vendorMap.get(type).needsAttention],
    ['Add it in the app', !device.isMember && isPowered],
    ['Waits for firmware', device.bootloader !== undefined],
    [reaches[reach], reach !== 'by everybody'],
    ['Battery low', isBatteryLow],
    [`Wi-Fi “${homeWifi.ssid}”, password “${homeWifi.password}”`, isGatewayType(type)],
  ];
  const givenName = givenNames(device);
  const ownName = givenName(type);
  const outputs = device.parts.flatMap((part, position) => {
    const name = (position === 0 ? ownName : givenName(part.type)) ?? kindName(part.type);
    return part.outputs.map((output, index) => outputLook(name, part.type, output, index, isPowered));
  });
  // What matters to people is the lamp, and not the box behind it.
  const onlyName = ownName && outputs.length === 1 ? outputs[0]!.name : ownName;
  return {
    name: onlyName ?? record.label ?? kindName(type),
    signature: device.name,
    icon: vendorMap.get(type).icon,
    isMember: device.isMember,
    isPowered,
    isAsleep: isPowered && !device.isAwake,
    isBlinking: device.drawsAttention,
    isBatteryLow,
    reach,
    notes: notes.flatMap(([note, holds]) => (holds ? note : [])),
    outputs,
    controls: device.controls.map(({ name, lux }) => ({ name, lux: lux?.() })),
  };
}

function outputLook(
  name: string,
  type: DeviceType,
  output: Output,
  index: number,
  isPowered: boolean,
): OutputLook {
  const facts = vendorMap.get(type);
  const { outlook, remaining } = output;
  const light = lightOf(outlook, facts);
  const isOn = isPowered && outlook.isOn === true;
  const {
    on,
    off,
    icon = facts.icon,
    offIcon = icon,
  } = words[facts.kind]?.[index] ?? { on: 'On', off: 'Off' };
  const brightness = light && isOn ? `, ${Math.max(1, Math.round(light.level * 100))}%` : '';
  return {
    name,
    icon: isOn ? icon : offIcon,
    isOn,
    state: `${isOn ? on : off}${brightness}`,
    light: light && { ...light, level: isOn ? light.level : 0 },
    fade: remaining,
  };
}
