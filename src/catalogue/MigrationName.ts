/** Changes that a stored device still has to go through. */
export const MigrationName = { hslSubscribe: 'hsl-subscribe' } as const;
export type MigrationName = (typeof MigrationName)[keyof typeof MigrationName];
