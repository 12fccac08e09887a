import { type UsageProperties, usageAnalytics } from '@/platform/usageAnalytics';

export const analyticsService = {
  enableAnalytics: (): Promise<void> => usageAnalytics.setEnabled(true),
  trackEvent: (name: string, properties: UsageProperties): Promise<void> =>
    usageAnalytics.trackEvent(name, properties),
};
