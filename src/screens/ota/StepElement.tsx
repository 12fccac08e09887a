import {
  CompatIcon,
  createViewStyle,
  HStack,
  type IconKind,
  ProgressIndicator,
  Typography,
  useDrawnColors,
  VStack,
} from '@/design-system';

export interface StepElementProps {
  icon: IconKind;
  title: string;
  hint: string;
  /** Ends the hint, and stands out from it. */
  hintHighlight?: string;
  /** It is its turn. */
  active?: boolean;
  /** It isn't its turn. */
  disable?: boolean;
  spinner?: boolean;
}

const cell = createViewStyle({ width: 64, height: 64, alignItems: 'center', justifyContent: 'center' });
const row = createViewStyle({ paddingRight: 16, paddingVertical: 4 });

/** A numbered step of an update, and what it means. */
export function StepElement({
  icon,
  title,
  hint,
  hintHighlight,
  active = false,
  disable = false,
  spinner = false,
}: StepElementProps) {
  const tokens = useDrawnColors();
  return (
    <HStack alignItems="center" style={[row, { opacity: disable ? 0.4 : 1 }]}>
      <VStack style={cell}>
        <CompatIcon kind={icon} color={tokens[active ? 'md.sys.color.primary' : 'md.sys.color.on-surface']} />
      </VStack>
      <VStack flex>
        <Typography variant="titleMedium">{title}</Typography>
        <Typography variant="bodyMedium" textColor="secondary">
          {hint}
          {hintHighlight ? (
            <Typography variant="labelMedium" style={{ color: tokens['md.sys.color.secondary'] }}>
              {hintHighlight}
            </Typography>
          ) : null}
        </Typography>
      </VStack>
      {spinner ? <ProgressIndicator size="small" /> : null}
    </HStack>
  );
}
