/** UTC, for example "2024-03-07 09:05". */
export const formatDate = (instant: Date): string => instant.toISOString().slice(0, 16).replace('T', ' ');
