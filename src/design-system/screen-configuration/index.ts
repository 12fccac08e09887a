export {
  type ScreenConfiguration,
  ScreenConfigurationContext,
  useScreenConfiguration,
} from './ScreenConfigurationContext';
export { useScreenScrollProps } from './useScreenScrollProps';
