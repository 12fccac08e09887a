import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { VStack } from '@/design-system';
import type { ProcessItemState } from '@/devices/tasks/TaskUiState';
import type { TextKey } from '@/i18n/TextKey';

/** "retry": to be tried again. */
export type StepState = ProcessItemState | 'retry';

interface StepMarkProps extends ComponentProps<typeof VStack> {
  state: StepState;
}

const { waiting, running, done, failed } = tk.common.spoken.step;

const texts: Readonly<Record<StepState, TextKey>> = {
  pending: waiting,
  active: running,
  done,
  retry: failed,
  skipped: failed,
  error: failed,
};

/** The cell of the icon that shows how far a step is. It says so to people who don't see it. */
export const StepMark = ({ state, ...cellProps }: StepMarkProps) => (
  <VStack role="img" aria-label={useTranslation().t(texts[state])} alignItems="center" {...cellProps} />
);
