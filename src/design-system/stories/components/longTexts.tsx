/*
 * Puts overlong German texts into many components at once, to show how each wraps, shortens or
 * pushes its neighbours. One long text goes into nearly every slot, and a shorter label goes where
 * two controls share a row. No state is kept, since the page is about layout and its handlers do
 * nothing.
 */
import { View } from 'react-native';
import { Button } from '../../buttons/Button';
import { CheckboxItem } from '../../checkboxes/CheckboxItem';
import { Chip } from '../../chips/Chip';
import { Configuration } from '../../configuration/Configuration';
import { InfoBox } from '../../information/InfoBox';
import { InfoBoxButton } from '../../information/InfoBoxButton';
import { ListHeader } from '../../lists/ListHeader';
import { ListItem } from '../../lists/ListItem';
import { ListItemRightDetailLabel } from '../../lists/ListItemRightDetailLabel';
import { DropdownButton } from '../../menus/DropdownButton';
import { RadioButton } from '../../radio-buttons/RadioButton';
import { SegmentedButtons } from '../../segmented-controls/SegmentedButtons';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';
import { fullWidth } from './fullWidth';

// German makes the longest words of the app's languages.
const text = 'Bewegungsmelderempfindlichkeitseinstellung neben der Terrassentür';
/**
 * Used in pairs, for the two segments and for the two buttons of the info box. It can break at its
 * space, while the long text begins with 42 letters in a row that offer none.
 */
const label = 'Einstellungen zurücksetzen';
/**
 * One shared handler for components that take a press, so they appear as usable without any
 * effect.
 */
const ignore = () => {};

/**
 * The list row gets the long text at three places, so its primary text, secondary text and right
 * detail compete for the same width. In the segments 0 is a real value and means the first one is
 * selected, not that none is.
 */
const LongTexts = () => (
  <VStack spacing={12}>
    <View style={fullWidth}>
      <ListHeader rightDetail={<Button onPress={ignore}>Alle</Button>}>{text}</ListHeader>
      <ListItem
        primary={text}
        secondary={text}
        rightDetail={<ListItemRightDetailLabel>{text}</ListItemRightDetailLabel>}
        onPress={ignore}
      />
      <CheckboxItem label={text} onPress={ignore} />
      <RadioButton label={text} onPress={ignore} />
    </View>
    <Chip icon="ui/home" trailingIcon="ui/arrowExpand" onPress={ignore}>
      {text}
    </Chip>
    <SegmentedButtons
      selectable={[
        { label, value: 0 },
        { label, value: 1 },
      ]}
      selected={0}
      onSelect={ignore}
    />
    <DropdownButton value={text} onPress={ignore} />
    <Configuration title={text} action={{ buttonTitle: 'Weiter', onAction: ignore, message: text }} />
    <InfoBox
      title={text}
      description={text}
      action1={<InfoBoxButton onPress={ignore}>{label}</InfoBoxButton>}
      action2={<InfoBoxButton onPress={ignore}>{label}</InfoBoxButton>}
    />
  </VStack>
);

export const longTexts: readonly StoryEntry[] = [
  { id: 'long-texts', title: 'Long texts', group: 'Texts', render: () => <LongTexts /> },
];
