/*
 * Draws the feedback form from its props and keeps no state of its own: each edit or press goes
 * out through a callback, and the new value comes back as a prop. From top to bottom it asks for
 * type, title, description and requester, then previews the story's name above the submit button.
 * The colours come from the theme.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Button } from '../buttons/Button';
import { ChipSelection } from '../chips/ChipSelection';
import { TextInput } from '../inputs/TextInput';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { HStack, VStack } from '../utilities/Stack';
import type { Member } from './members';
import { StoryType } from './StoryType';

/**
 * `children` is left out because the form fills itself; the remaining view props go to the
 * outermost `View`.
 */
export interface FeedbackViewProps extends Omit<ViewProps, 'children'> {
  storyType: StoryType;
  /**
   * Matches the `id` of one of the `members`, or is undefined while none is chosen.
   */
  requesterId?: string;
  members: readonly Member[];
  title: string;
  description: string;
  /**
   * Reaches the submit button alone, as `loading`.
   */
  isUploading: boolean;
  /** The name that the story will have. */
  storyName: string;
  onSelectStoryType: (storyType: StoryType) => void;
  onSelectRequester: (requesterId: string) => void;
  onChangeTitle: (title: string) => void;
  onChangeDescription: (description: string) => void;
  onPressSubmit: () => void;
}

/**
 * The chips show the raw values `feature`, `bug` and `chore`, in that order. A type added to
 * `StoryType` gets its chip without a change here.
 */
const storyTypes = Object.values(StoryType).map((value) => ({ label: value, value }));
const headingSpace = createTextStyle({ marginTop: 8, paddingVertical: 8 });
const previewSpace = createViewStyle({ paddingVertical: 12 });
/**
 * Flex factors that add up to less than 1 leave part of a row free: alone in its row, the button
 * takes about 0.7 of the width.
 */
const submitWidth = createViewStyle({ flex: 0.7 });

/** The form of the feedback. */
export function FeedbackView({
  storyType,
  requesterId,
  members,
  title,
  description,
  isUploading,
  storyName,
  onSelectStoryType,
  onSelectRequester,
  onChangeTitle,
  onChangeDescription,
  onPressSubmit,
  ...viewProps
}: FeedbackViewProps) {
  const { tokens, spacing } = useTheme();
  // Built during the render because its colours and distances depend on the theme, unlike the
  // constant styles above.
  const card = {
    margin: spacing(2),
    padding: spacing(2),
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: tokens['md.sys.color.outline'],
    backgroundColor: tokens['md.sys.color.background'],
  };
  // `viewProps` are spread last, so a `style` from the caller replaces the surface colour and
  // isn't merged with it.
  return (
    <View style={{ backgroundColor: tokens['md.sys.color.surface'] }} {...viewProps}>
      <VStack spacing={8} style={card}>
        <Typography variant="titleMedium" textColor="secondary" role="heading" style={headingSpace}>
          Create a clubhouse story
        </Typography>
        <ChipSelection selectable={storyTypes} selected={storyType} onSelect={onSelectStoryType} />
        <TextInput value={title} placeholder="Title..." onChangeText={onChangeTitle} />
        <TextInput
          multiline
          value={description}
          placeholder="Description..."
          onChangeText={onChangeDescription}
        />
        <Typography textColor="secondary" style={{ padding: spacing(1) }}>
          Requester (optional)
        </Typography>
        <ChipSelection
          selectable={members.map(({ id, name }) => ({ label: name, value: id }))}
          selected={requesterId}
          onSelect={onSelectRequester}
        />
        <VStack style={previewSpace}>
          <Typography variant="titleMedium" textColor="secondary">
            Preview:
          </Typography>
          <Typography variant="bodyMedium" textColor="secondary">
            {storyName}
          </Typography>
        </VStack>
        <HStack spacing={spacing(1)}>
          <View style={submitWidth}>
            <Button variant="filled" loading={isUploading} onPress={onPressSubmit}>
              Submit
            </Button>
          </View>
        </HStack>
      </VStack>
    </View>
  );
}
// React's developer tools show the form under this name and not under that of its function.
FeedbackView.displayName = 'Feedback';
