export {
  type DesignSystemStores,
  FeedbackStoreContext,
  useEnv,
  useFeedbackStore,
  useThemeStore,
} from './FeedbackStoreContext';
export { stores } from './stores';
export { ThemeMode, ThemeVariant } from './ThemeStore';
