export type UsageProperties = Record<string, string | number | undefined>;

export interface UsageAnalytics {
  setEnabled(isEnabled: boolean): Promise<void>;
  /** Does nothing until it is enabled. */
  trackEvent(name: string, properties: UsageProperties): Promise<void>;
}

/** No service is connected: the events stay in the app's memory. */
class AnalyticsInMemory implements UsageAnalytics {
  readonly events: { name: string; properties: UsageProperties }[] = [];
  private isEnabled = false;

  async setEnabled(isEnabled: boolean): Promise<void> {
    this.isEnabled = isEnabled;
  }

  async trackEvent(name: string, properties: UsageProperties): Promise<void> {
    if (this.isEnabled) this.events.push({ name, properties });
  }
}

export const usageAnalytics = new AnalyticsInMemory();
