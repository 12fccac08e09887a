export { MenuView as NativeMenu } from '@react-native-menu/menu';
