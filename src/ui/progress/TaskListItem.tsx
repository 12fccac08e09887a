/*
 * Draws one step as a row of icon, text and an optional count. The state picks icon and colour
 * from `looks`, and the same colour goes to the text and the count, so the row changes as a whole.
 * `StepMark` wraps the icon and speaks the state.
 */
import type { ComponentProps } from 'react';
import {
  type ColorTokenKey,
  CompatIcon,
  createViewStyle,
  HStack,
  type IconKind,
  isIOS,
  ProgressIndicator,
  shrinking,
  Typography,
  useDrawnColors,
} from '@/design-system';
import { StepMark, type StepState } from './StepMark';

interface TaskListItemProps extends ComponentProps<typeof HStack> {
  state: StepState;
  /** What is done. */
  task: string;
  /** How much of it is done. It stays in sight when the text is too long. */
  count?: string;
}

/**
 * The record covers each `StepState`, so a new state doesn't compile until it has a look. Pending
 * and active share an icon and differ in colour.
 */
const looks: Readonly<Record<StepState, readonly [IconKind, ColorTokenKey]>> = {
  pending: ['ui/bulletPoint', 'md.sys.color.on-surface-variant'],
  active: ['ui/bulletPoint', 'md.sys.color.on-background'],
  done: ['ui/checkSmall', 'md.sys.color.on-background'],
  retry: ['ui/restart', 'md.sys.color.error'],
  skipped: ['ui/cancelSmall', 'md.sys.color.error'],
  error: ['ui/cancelSmall', 'md.sys.color.error'],
};

const row = createViewStyle({ width: '100%', minHeight: 24 });
/**
 * Slightly wider than the icon of 24, so the texts of all rows start at the same place, even
 * beside a smaller spinner.
 */
const cell = createViewStyle({ minWidth: 25 });

/** A step of something long, and how far it is. */
export function TaskListItem({ state, task, count, style, ...rowProps }: TaskListItemProps) {
  // On iOS a spinner takes the place of the active icon.
  const tokens = useDrawnColors();
  const [icon, colorKey] = looks[state];
  const color = tokens[colorKey];
  return (
    <HStack accessible spacing={8} alignItems="center" style={[row, style]} {...rowProps}>
      <StepMark state={state} style={cell}>
        {isIOS && state === 'active' ? (
          <ProgressIndicator size="small" color={color} />
        ) : (
          <CompatIcon kind={icon} size={24} color={color} />
        )}
      </StepMark>
      <Typography numberOfLines={1} ellipsizeMode="tail" style={[shrinking, { color }]}>
        {task}
      </Typography>
      {count ? <Typography style={{ color }}>{count}</Typography> : null}
    </HStack>
  );
}
