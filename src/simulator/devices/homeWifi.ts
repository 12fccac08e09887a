/** The only one in the home. The card of a gateway tells its password. */
export const homeWifi = { ssid: 'Home', password: 'sunny evening' };
