export const stringFormatter = {
  /** For example "No devices", "One device", "3 devices". */
  pluralizer: (count: number, none: string, one: string, plural: string): string => {
    if (count === 0) return none;
    return count === 1 ? one : `${count} ${plural}`;
  },
};
