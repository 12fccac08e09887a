/*
 * Groups cards in a vertical stack under a title, inside a SectionCollapsible that is disabled
 * unless `collapsible` is set. The children arrive through the stack props.
 */
import { SectionCollapsible } from '../lists/SectionCollapsible';
import { useTheme } from '../theme/ThemeContext';
import { type StackProps, VStack } from '../utilities/Stack';

export interface CardSectionProps extends StackProps {
  title?: string;
  /** Whether the title opens and closes the section. */
  collapsible?: boolean;
  startOpen?: boolean;
}

/** Cards under a title. */
export function CardSection({
  title,
  collapsible = false,
  startOpen = false,
  ...stackProps
}: CardSectionProps) {
  const { spacing } = useTheme();
  // The stack props are spread last, so a `style` from the caller replaces the horizontal padding
  // as a whole.
  return (
    <SectionCollapsible
      title={title}
      startOpen={startOpen}
      disabled={!collapsible}
      style={{ paddingVertical: spacing(1) }}
    >
      <VStack spacing={spacing(1)} style={{ paddingHorizontal: spacing(2) }} {...stackProps} />
    </SectionCollapsible>
  );
}
CardSection.displayName = 'CardSection';
