import type { FeedbackEnvironment } from './FeedbackEnvironment';

export type DeviceDetails = Awaited<ReturnType<typeof gatherDeviceDetails>>;

export async function gatherDeviceDetails(device: FeedbackEnvironment['deviceInformation']) {
  return {
    platform: device.getSystemName(),
    systemVersion: device.getSystemVersion(),
    apiLevel: await device.getApiLevel(),
    deviceId: device.getDeviceId(),
    brand: device.getBrand(),
    buildId: await device.getBuildId(),
    version: device.getVersion(),
    fontScale: await device.getFontScale(),
  };
}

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
  const lines = Object.entries(rows).map(([label, value]) => `${label.padEnd(15)}: ${value}`);
  return ['', '**Device Info**', ...lines].join('\n');
}
