/*
 * Shows a header whose press toggles the rows, which are mounted only while the section is open. A
 * disabled section gets neither a press handler nor an arrow.
 */
import { useTheme } from '../theme/ThemeContext';
import { type StackProps, VStack } from '../utilities/Stack';
import { useToggle } from '../utilities/useToggle';
import { ListItemIcon } from './ListItemIcon';
import { SectionHeader } from './SectionHeader';

export interface SectionCollapsibleProps extends StackProps {
  title?: string;
  startOpen?: boolean;
  /** Keeps the section open. */
  disabled?: boolean;
}

/** Rows that a press on their title shows and hides. */
export function SectionCollapsible({
  title = '',
  startOpen = false,
  disabled = false,
  children,
  ...stackProps
}: SectionCollapsibleProps) {
  const { tokens } = useTheme();
  // A section that mounts disabled starts open even when `startOpen` is false, since no press
  // could open it.
  const [isOpen, toggle] = useToggle(startOpen || disabled);
  // A `style` in `stackProps` replaces the background colour instead of merging with it.
  return (
    <VStack style={{ backgroundColor: tokens['md.sys.color.surface'] }} {...stackProps}>
      <SectionHeader
        disabled={disabled}
        onPress={disabled ? undefined : toggle}
        aria-expanded={isOpen}
        rightDetailIcon={disabled ? null : <ListItemIcon kind={isOpen ? 'ui/arrowDown' : 'ui/arrowRight'} />}
      >
        {title}
      </SectionHeader>
      {isOpen ? children : null}
    </VStack>
  );
}
SectionCollapsible.displayName = 'SectionCollapsible';
