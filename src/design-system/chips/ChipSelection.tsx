import { type ComponentProps, type ComponentRef, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { AnimatedScrollView } from '../animated/AnimatedScrollView';
import { createViewStyle } from '../utilities/createStyle';
import { usePageWidth } from '../utilities/phoneBars';
import { HStack } from '../utilities/Stack';
import { strictlyEqual } from '../utilities/strictlyEqual';
import { Chip } from './Chip';

export interface ChipOption<Value> {
  label: string;
  value: Value;
}

export interface ChipSelectionProps<Value>
  extends Omit<ComponentProps<typeof AnimatedScrollView>, 'style' | 'children'> {
  selectable: readonly ChipOption<Value>[];
  /** One value, or a list of which each marks its chip. */
  selected?: Value | readonly Value[];
  /** Told the value of the pressed chip. */
  onSelect: (value: Value) => void;
  /** Whether a chip is marked, unless `selected` is a list. */
  comparator?: (selected: Value | undefined, value: Value) => boolean;
  elevated?: boolean;
  /** Has no effect: a list in `selected` is what marks several chips. */
  multiple?: boolean;
  /** Of the row of chips. */
  style?: StyleProp<ViewStyle>;
}

/** Also where the row stands in the middle of its page. */
const inSight = createViewStyle({ maxWidth: '100%' });
/** At the page's edge: what pages leave free beside the row, and a glimpse of the next chip. */
const MARGIN = 72;

/** The row begins with the chosen chip in sight, be it the last one. Then it moves as people push it. */
function useFirstSight() {
  const width = usePageWidth();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const wasSeen = useRef(false);
  const show = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const hidden = layout.x + layout.width + MARGIN - width;
    if (!wasSeen.current && hidden > 0) row.current?.scrollTo({ x: hidden, animated: false });
    wasSeen.current = true;
  };
  return { row, show };
}

/** A row of chips to choose from. The owner keeps the choice. */
export function ChipSelection<Value>({
  selectable,
  selected,
  onSelect,
  comparator = strictlyEqual,
  elevated = false,
  multiple: _,
  style,
  ...scrollViewProps
}: ChipSelectionProps<Value>) {
  const isList = Array.isArray(selected);
  const { row, show } = useFirstSight();
  const isActive = (value: Value) =>
    isList ? selected.includes(value) : comparator(selected as Value | undefined, value);
  return (
    <AnimatedScrollView
      horizontal
      role={isList ? 'group' : 'radiogroup'}
      {...scrollViewProps}
      ref={row}
      style={inSight}
    >
      <HStack spacing={8} padding={8} style={style}>
        {selectable.map(({ label, value }, position) => (
          <View key={position} onLayout={!isList && isActive(value) ? show : undefined}>
            <Chip
              variant="filter"
              elevated={elevated}
              active={isActive(value)}
              onPress={() => onSelect(value)}
              role={isList ? 'checkbox' : 'radio'}
              aria-checked={isActive(value)}
            >
              {label}
            </Chip>
          </View>
        ))}
      </HStack>
    </AnimatedScrollView>
  );
}
ChipSelection.displayName = 'ChipSelection';
