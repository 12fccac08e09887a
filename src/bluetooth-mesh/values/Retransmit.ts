/** How often a message is sent again, and how long after the time before. */
export interface Retransmit {
  /** 0 to 7. */
  count: number;
  /** 0 to 31; what a step lasts depends on the setting. */
  intervalSteps: number;
}

const limit = (value: number, highest: number) => Math.min(Math.max(value, 0), highest);

export const Retransmit = {
  /** Takes the nearest values that exist. */
  fromCount: (count: number, intervalSteps: number): Retransmit => ({
    count: limit(count, 7),
    intervalSteps: limit(intervalSteps, 31),
  }),
};
