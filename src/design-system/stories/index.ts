export { ShortcutIcon } from './ShortcutIcon';
export { Story } from './Story';
export { StoryBottomSheet } from './StoryBottomSheet';
export { StoryContextProvider } from './StoryContextProvider';
export { StoryGroup } from './StoryGroup';
export { StoryModal } from './StoryModal';
export { ThemeSelection } from './ThemeSelection';
