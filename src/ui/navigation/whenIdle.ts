/** Settles when the app has nothing better to do, or after a `timeout` in milliseconds. Some browsers can't tell. */
export const whenIdle = (options?: IdleRequestOptions): Promise<void> =>
  new Promise((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve(), options);
    else setTimeout(resolve, 50);
  });
