/** As `buildSettings` has it, which texts can't load. */
export const cloudUrl = process.env.EXPO_PUBLIC_CLOUD_URL ?? 'https://cloud.linvo.example';
