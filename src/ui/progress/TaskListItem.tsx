import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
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
  VStack,
} from '@/design-system';
import type { ProcessItemState } from '@/devices/tasks/TaskUiState';
import type { TextKey } from '@/i18n/TextKey';

/** "retry": to be tried again. */
export type StepState = ProcessItemState | 'retry';

interface TaskListItemProps extends ComponentProps<typeof HStack> {
  state: StepState;
  /** What is done. */
  task: string;
}

const looks: Readonly<Record<StepState, readonly [IconKind, ColorTokenKey]>> = {
  pending: ['ui/bulletPoint', 'md.sys.color.on-surface-variant'],
  active: ['ui/bulletPoint', 'md.sys.color.on-background'],
  done: ['ui/checkSmall', 'md.sys.color.on-background'],
  retry: ['ui/restart', 'md.sys.color.error'],
  skipped: ['ui/cancelSmall', 'md.sys.color.error'],
  error: ['ui/cancelSmall', 'md.sys.color.error'],
};

const { waiting, running, done, failed } = tk.common.spoken.step;

/** What the icons say to people who don't see them. */
const stateTexts: Readonly<Record<StepState, TextKey>> = {
  pending: waiting,
  active: running,
  done,
  retry: failed,
  skipped: failed,
  error: failed,
};

const row = createViewStyle({ width: '100%', minHeight: 24 });
const cell = createViewStyle({ minWidth: 25 });

/** A step of something long, and how far it is. */
export function TaskListItem({ state, task, style, ...rowProps }: TaskListItemProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  const [icon, colorKey] = looks[state];
  const color = tokens[colorKey];
  return (
    <HStack accessible spacing={8} alignItems="center" style={[row, style]} {...rowProps}>
      <VStack role="img" aria-label={t(stateTexts[state])} alignItems="center" style={cell}>
        {isIOS && state === 'active' ? (
          <ProgressIndicator size="small" color={color} />
        ) : (
          <CompatIcon kind={icon} size={24} color={color} />
        )}
      </VStack>
      <Typography numberOfLines={1} ellipsizeMode="tail" style={[shrinking, { color }]}>
        {task}
      </Typography>
    </HStack>
  );
}
