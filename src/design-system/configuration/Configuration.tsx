/*
 * Shows a long operation as a title row, a line of text and a progress bar. Whether an action is
 * given decides all three: its button replaces the description, its message replaces the hint, and
 * the bar stops showing a fraction. It keeps no state, so the owner moves it on by passing new
 * props.
 */
import Animated, { LinearTransition } from 'react-native-reanimated';
import { Button } from '../buttons/Button';
import { IndeterminateProgressBar } from '../progress/IndeterminateProgressBar';
import { ProgressBar } from '../progress/ProgressBar';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { HStack, type StackProps, VStack } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';

export interface ConfigurationAction {
  buttonTitle: string;
  onAction: () => void;
  /** Takes the place of the hint. */
  message: string;
}

export interface ConfigurationProps extends Omit<StackProps, 'children'> {
  /**
   * Also the accessible name of the progress bar.
   */
  title?: string;
  description?: string;
  /** The fraction that is done. */
  progress?: number;
  hint?: string;
  /** What a person has to do first. Takes the place of description, hint and fraction. */
  action?: ConfigurationAction | null;
}

/** How far a long operation has come. */
export function Configuration({
  title,
  description,
  progress = 0,
  hint,
  action,
  ...stackProps
}: ConfigurationProps) {
  // The rest of the stack props are spread after the spacing, so a caller can override it. The
  // title row has a least height of 40, which softens the jump when a button takes the place of
  // text. LinearTransition lets the text glide to its new place when the layout around it changes.
  const { spacing } = useTheme();
  return (
    <VStack spacing={spacing(1)} {...stackProps}>
      <HStack
        spacing={spacing(1)}
        alignItems="center"
        justifyContent="space-between"
        style={{ minHeight: 40, marginBottom: spacing(1) }}
      >
        <Typography variant="titleMedium" style={shrinking}>
          {title}
        </Typography>
        {action ? (
          <Button variant="filled" onPress={action.onAction}>
            {action.buttonTitle}
          </Button>
        ) : (
          <Typography variant="titleMedium" textColor="hint">
            {description}
          </Typography>
        )}
      </HStack>
      <Animated.View layout={LinearTransition}>
        <Typography variant="bodyMedium" textColor="secondary">
          {action ? action.message : hint}
        </Typography>
      </Animated.View>
      {action ? (
        <IndeterminateProgressBar aria-label={title} />
      ) : (
        <ProgressBar value={progress} aria-label={title} />
      )}
    </VStack>
  );
}
Configuration.displayName = 'Configuration';
