/** Remembers what was made of the latest `limit` byte strings, such as the schedule of a key. */
export function cached<T>(create: (bytes: Uint8Array) => T, limit = 1000): (bytes: Uint8Array) => T {
  const made = new Map<string, T>();
  return (bytes) => {
    const key = String.fromCharCode(...bytes);
    const known = made.get(key);
    if (known !== undefined) return known;
    const value = create(Uint8Array.from(bytes));
    if (made.size >= limit) made.delete(made.keys().next().value!);
    made.set(key, value);
    return value;
  };
}
