// Made by `npm run build:pictures` from assets/pictures.
export const drawings = {} as Readonly<Record<string, string>>;
