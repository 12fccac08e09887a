/** "light" or "dark", as the phone's owner chose. */
export { useColorScheme } from 'react-native';
