/*
 * Draws a list row that opens and closes the stories below it, and provides its title as context
 * to them.
 */
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { CompatIcon } from '../icons/CompatIcon';
import { ListItem } from '../lists/ListItem';
import { useTheme } from '../theme/ThemeContext';
import { useToggle } from '../utilities/useToggle';
import { StoryContextProvider } from './StoryContextProvider';

export interface StoryGroupProps {
  title: string;
  startOpen?: boolean;
  /**
   * Counted for the row's second line by Children.count, which takes a fragment as one child and
   * also counts null, so pass each story as a child of its own.
   */
  children?: ReactNode;
}

/** Stories that are shown and hidden together. */
export function StoryGroup({ title, startOpen = false, children }: StoryGroupProps) {
  const { tokens } = useTheme();
  // startOpen matters on the first render only. Closing unmounts the children, so a story's own
  // state, such as a counter, starts afresh when the group is opened again.
  const [isOpen, toggle] = useToggle(startOpen);
  return (
    <StoryContextProvider value={title}>
      <ListItem
        primary={title}
        secondary={`${Children.count(children)} Stories`}
        rightDetail={
          <CompatIcon
            kind={isOpen ? 'ui/arrowDown' : 'ui/arrowRight'}
            color={tokens['md.sys.color.on-surface-variant']}
          />
        }
        aria-expanded={isOpen}
        onPress={toggle}
      />
      {isOpen ? <View>{children}</View> : null}
    </StoryContextProvider>
  );
}
StoryGroup.displayName = 'StoryGroup';
