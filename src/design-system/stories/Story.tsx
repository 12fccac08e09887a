/*
 * Draws a pressable header, the feedback form while it is toggled on, and a view as the stage. The
 * children arrive among the view props and are spread onto that stage. The form gets the group
 * title from the context that StoryGroup provides.
 */
import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { Feedback } from '../feedback/Feedback';
import { CompatIcon } from '../icons/CompatIcon';
import { SectionHeader } from '../lists/SectionHeader';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { useToggle } from '../utilities/useToggle';
import { StoryContextProvider } from './StoryContextProvider';

export interface StoryProps extends ViewProps {
  title?: string;
  /** Shows the story on a dark stage. */
  inverted?: boolean;
  padding?: boolean;
}

/**
 * Applied only with padding set, and before the caller's style, which wins: AllStories passes its
 * own paddingHorizontal, so of this room the 24 above and below remain but the 8 at the sides does
 * not.
 */
const room = createViewStyle({ paddingVertical: 24, paddingHorizontal: 8, alignItems: 'stretch' });

/** A component on its stage. A press on the title opens a form for feedback. */
export function Story({ title, inverted = false, padding = false, style, ...viewProps }: StoryProps) {
  const { tokens } = useTheme();
  const context = useContext(StoryContextProvider);
  // Closing the form unmounts it, so state held inside the component itself ends there.
  const [isFeedbackShown, toggleFeedback] = useToggle();
  const backgroundColor = tokens[inverted ? 'md.ref.palette.neutral10' : 'md.sys.color.background'];
  return (
    <>
      <SectionHeader
        aria-expanded={isFeedbackShown}
        onPress={toggleFeedback}
        rightDetailIcon={
          <CompatIcon kind="ui/information" color={tokens['md.sys.color.on-surface-variant']} />
        }
      >
        {title}
      </SectionHeader>
      {isFeedbackShown ? <Feedback context={context} /> : null}
      <View style={[{ backgroundColor }, padding && room, style]} {...viewProps} />
    </>
  );
}
Story.displayName = 'Story';
