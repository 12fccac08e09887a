/** A record on one line, with room between its fields for narrow pages to break it. */
export const jsonText = (record: object): string => JSON.stringify(record, null, 1).replace(/\n\s*/g, ' ');
