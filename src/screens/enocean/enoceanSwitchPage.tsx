import type { FunctionComponent } from 'react';
import type { EnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import { type DevicePageName, devicePage } from '@/ui/navigation/pagesAbout';

/** A page about a switch that is being taught in. */
export const enoceanSwitchPage = (
  name: DevicePageName,
  page: FunctionComponent<{ device: EnoceanSwitch }>,
): FunctionComponent => devicePage(name, page, 'enoceanSwitch', 'enoceanDoubleSwitch');
