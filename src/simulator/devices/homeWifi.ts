/** The only one in the home. The page beside the phone tells its password. */
export const homeWifi = { ssid: 'Home', password: 'sunny evening' };
