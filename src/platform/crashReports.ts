interface ReactNativeErrors {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
}

/** Errors that nobody caught. No service is connected: the reports stay in the app's memory. */
class CrashReports {
  readonly reports: unknown[] = [];

  /** Keeps a report of each crash for which the decision is yes. */
  start(shouldProcess: (error: unknown) => boolean): void {
    const keep = (error: unknown) => {
      if (shouldProcess(error)) this.reports.push(error);
    };
    const { ErrorUtils: errors } = globalThis as { ErrorUtils?: ReactNativeErrors };
    if (!errors) {
      globalThis.addEventListener?.('error', ({ error }) => keep(error));
      return;
    }
    const next = errors.getGlobalHandler();
    errors.setGlobalHandler((error, isFatal) => {
      keep(error);
      next(error, isFatal);
    });
  }
}

export const crashReports = new CrashReports();
