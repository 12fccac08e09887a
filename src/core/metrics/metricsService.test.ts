import { expect, test } from 'vitest';
import { usageAnalytics } from '@/platform/usageAnalytics';
import { expo } from '../../../app.json';
import { metricsService } from './metricsService';

test('events are counted once the build turns it on, the start with the phone and the build', async () => {
  await metricsService.trackAddRoom({ name: 'Kitchen' });
  await metricsService.enableAnalytics();
  await metricsService.trackAppStart();
  await metricsService.trackAddGroup({ deviceCount: 3 });
  expect(usageAnalytics.events).toEqual([
    {
      name: 'App start',
      properties: {
        platform: 'Android',
        systemVersion: '14',
        apiLevel: '34',
        deviceId: 'browser',
        brand: 'Simulated',
        buildId: 'simulated',
        appVersion: expo.version,
        fontScale: '1',
        commit: '',
      },
    },
    { name: 'Add group', properties: { deviceCount: 3 } },
  ]);
});
