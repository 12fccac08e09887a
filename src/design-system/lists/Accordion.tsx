/*
 * Renders a pressable header above content that is mounted only while the section is open.
 * `startOpen` seeds the toggle, the header's `onPress` flips it, and the same flag drives
 * `aria-expanded`, the direction of the arrow and the presence of the content.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { CompatIcon } from '../icons/CompatIcon';
import { animationDurations } from '../motion/animationDurations';
import { useDrawnColors } from '../theme/drawnColors';
import { useToggle } from '../utilities/useToggle';
import { SectionHeader } from './SectionHeader';

export interface AccordionHeaderProps {
  onPress: () => void;
  rightDetailIcon: ReactNode;
  /** The title. */
  children?: ReactNode;
  'aria-expanded'?: boolean;
}

export interface AccordionProps {
  title?: string;
  startOpen?: boolean;
  /** Fades the content in. */
  animating?: boolean;
  /**
   * A replacement has to wire up `onPress` and draw `rightDetailIcon` itself; otherwise the
   * section can't be toggled or shows no arrow.
   */
  headerComponent?: ComponentType<AccordionHeaderProps>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Built once at module load and shared by the accordions that fade. It is used for entering alone,
 * so closing has no fade.
 */
const fadeIn = FadeIn.duration(animationDurations.long2);

/** Content that a press on its title shows and hides; shown at first. */
export function Accordion({
  title,
  startOpen = true,
  animating = true,
  headerComponent: Header = SectionHeader,
  style,
  children,
}: AccordionProps) {
  const tokens = useDrawnColors();
  const [isOpen, toggle] = useToggle(startOpen);
  // Closing unmounts the children, so state they hold is lost and opening mounts them afresh.
  return (
    <View style={style}>
      <Header
        onPress={toggle}
        aria-expanded={isOpen}
        rightDetailIcon={
          <CompatIcon
            kind={isOpen ? 'ui/arrowUp' : 'ui/arrowDown'}
            color={tokens['md.sys.color.on-surface-variant']}
          />
        }
      >
        {title}
      </Header>
      {isOpen ? <Animated.View entering={animating ? fadeIn : undefined}>{children}</Animated.View> : null}
    </View>
  );
}
Accordion.displayName = 'Accordion';
