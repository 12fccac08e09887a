import { Context, Effect, Layer } from 'effect';
import { type UsageProperties, usageAnalytics } from '@/platform/usageAnalytics';

export class AnalyticsService extends Context.Service<
  AnalyticsService,
  {
    setAnalyticsEnabled(isEnabled: boolean): Effect.Effect<void>;
    trackEvent(name: string, properties: UsageProperties): Effect.Effect<void>;
  }
>()('AnalyticsService') {
  static readonly Live = Layer.succeed(AnalyticsService, {
    setAnalyticsEnabled: (isEnabled) => Effect.promise(() => usageAnalytics.setEnabled(isEnabled)),
    trackEvent: (name, properties) => Effect.promise(() => usageAnalytics.trackEvent(name, properties)),
  });
  static readonly Mock = Layer.succeed(AnalyticsService, {
    setAnalyticsEnabled: () => Effect.void,
    trackEvent: () => Effect.void,
  });
}

export const analyticsService = {
  enableAnalytics: (): Promise<void> => usageAnalytics.setEnabled(true),
  trackEvent: (name: string, properties: UsageProperties): Promise<void> =>
    usageAnalytics.trackEvent(name, properties),
};
