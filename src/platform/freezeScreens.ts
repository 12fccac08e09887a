import { enableFreeze } from 'react-native-screens';

/** Pages that others cover aren't drawn anew. */
export const freezeScreens = (): void => enableFreeze(true);
