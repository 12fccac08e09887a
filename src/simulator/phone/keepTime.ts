let outside: DateConstructor | undefined;

/** What the clock of the page would say without a simulated home. */
export const pageTime = (): number => (outside ?? Date).now();

/** The phone's clock goes with that of the home, which is ahead: the app sees no other time. */
export function keepTime(lead: () => number): void {
  if (outside) return;
  outside = Date;
  const now = () => pageTime() + lead();
  globalThis.Date = new Proxy(Date, {
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
    construct: (target, values, called) =>
      Reflect.construct(target, values.length > 0 ? values : [now()], called),
  });
}
