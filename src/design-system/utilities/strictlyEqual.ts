/** How choice controls find the chosen option, unless their owner compares otherwise. */
export const strictlyEqual = (selected: unknown, value: unknown): boolean => selected === value;
