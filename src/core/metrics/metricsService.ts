import type { UsageProperties } from '@/platform/usageAnalytics';
import { buildSettings } from '../environment/buildSettings';
import { deviceInformationService as device } from '../environment/deviceInformationService';
import { Logger } from '../logger/Logger';
import { analyticsService } from '../services/AnalyticsService';

export const MetricsEventName = {
  appStart: 'App start',
  addDevice: 'Add device',
  deleteDevice: 'Delete device',
  forgetDevice: 'Forget device',
  addGroup: 'Add group',
  deleteGroup: 'Delete group',
  addRoom: 'Add room',
  deleteRoom: 'Delete room',
  addScene: 'Add scene',
  deleteScene: 'Delete scene',
  addSchedule: 'Add schedule',
  deleteSchedule: 'Delete schedule',
} as const;

const logger = new Logger('metrics');

const trackerOf =
  <Properties extends UsageProperties>(event: string) =>
  async (properties: Properties): Promise<void> => {
    logger.debug(`send ${event} to metrics`, properties);
    await analyticsService.trackEvent(event, properties);
  };

/** Counts what users do with the app. Only prerelease builds turn it on. */
export const metricsService = {
  enableAnalytics: analyticsService.enableAnalytics,

  /** Never rejects: no start of the app depends on it. */
  async trackAppStart(): Promise<void> {
    logger.debug('send app start to metrics');
    try {
      await analyticsService.trackEvent(MetricsEventName.appStart, {
        platform: device.getSystemName(),
        brand: device.getBrand(),
        deviceId: device.getDeviceId(),
        apiLevel: String(await device.getApiLevel()),
        fontScale: String(await device.getFontScale()),
        buildId: await device.getBuildId(),
        appVersion: device.getVersion(),
        systemVersion: device.getSystemVersion(),
        commit: buildSettings.commit,
      });
    } catch (error) {
      logger.debug('app start is not counted', error);
    }
  },

  /** `type` is the id of the device's type. */
  trackAddDevice: trackerOf<{ type: string }>(MetricsEventName.addDevice),
  trackDeleteDevice: trackerOf<{ type: string }>(MetricsEventName.deleteDevice),
  trackForgetDevice: trackerOf<{ type: string }>(MetricsEventName.forgetDevice),
  trackAddGroup: trackerOf<{ deviceCount: number }>(MetricsEventName.addGroup),
  trackDeleteGroup: trackerOf<{ deviceCount: number }>(MetricsEventName.deleteGroup),
  trackAddRoom: trackerOf<{ name: string }>(MetricsEventName.addRoom),
  trackDeleteRoom: trackerOf<{ name: string }>(MetricsEventName.deleteRoom),
  trackAddScene: trackerOf<{ deviceCount: number }>(MetricsEventName.addScene),
  trackDeleteScene: trackerOf<{ deviceCount: number }>(MetricsEventName.deleteScene),
  trackAddSchedule: trackerOf<{ target: 'group' | 'scene' }>(MetricsEventName.addSchedule),
  trackDeleteSchedule: trackerOf<{ target: 'group' | 'scene' }>(MetricsEventName.deleteSchedule),
};

export type MetricsService = typeof metricsService;
