/*
 * Collects facts about the phone and the app, and prints them as the block that ends a story's
 * description. `DeviceDetails` is derived from what the collector returns, so the two can't drift
 * apart.
 */
import { deviceInformation } from '@/platform/deviceInformation';
import { os } from '@/platform/os';

export const deviceDetails = () => ({
  platform: deviceInformation.systemName,
  systemVersion: deviceInformation.systemVersion,
  apiLevel: os.version,
  deviceId: deviceInformation.modelId,
  brand: deviceInformation.brand,
  buildId: deviceInformation.systemBuildId,
  version: deviceInformation.appVersion,
  fontScale: deviceInformation.fontScale,
});

export type DeviceDetails = ReturnType<typeof deviceDetails>;

export function formatDeviceDetails(details: DeviceDetails): string {
  const rows = {
    Platform: details.platform,
    'System Version': details.systemVersion,
    BuildId: details.buildId,
    'Font-Scale': details.fontScale,
    'Api-Level': details.apiLevel,
    DeviceId: details.deviceId,
    Brand: details.brand,
    Version: details.version,
  };
  // Lines up the colons: `System Version` has 14 characters and gets one blank, `Brand` has 5 and
  // gets ten.
  const lines = Object.entries(rows).map(([label, value]) => `${label.padEnd(15)}: ${value}`);
  // The empty first entry makes the text begin with a line break, which leaves a blank line after
  // the description.
  return ['', '**Device Info**', ...lines].join('\n');
}
