import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import {
  CompatIcon,
  createViewStyle,
  MaterialListItem,
  ProgressIndicator,
  Typography,
  useDrawnColors,
} from '@/design-system';
import { StepMark } from '@/ui/progress/StepMark';

interface MigrationOtaTaskViewProps {
  title: string;
  isCompleted: boolean;
  isProcessing: boolean;
  isError?: boolean;
  /** From 0 to 1. */
  percent?: number;
}

const row = createViewStyle({ minHeight: 40 });
/** As wide as the icon of the device above, so that the names stand below each other. */
const cell = createViewStyle({ width: 52 });

/** A step of an update. */
export function MigrationOtaTaskView({
  title,
  isCompleted,
  isProcessing,
  isError = false,
  percent = 0,
}: MigrationOtaTaskViewProps) {
  const tokens = useDrawnColors();
  const { t } = useTranslation();
  const color = isError
    ? 'md.sys.color.error'
    : isCompleted
      ? 'md.sys.color.secondary'
      : 'md.sys.color.on-surface-variant';
  const state = isError ? 'error' : isCompleted ? 'done' : isProcessing ? 'active' : 'pending';
  return (
    <MaterialListItem
      primary={title}
      style={row}
      leftDetail={
        <StepMark accessible state={state} style={cell}>
          {isProcessing ? (
            <ProgressIndicator size="small" />
          ) : (
            <CompatIcon kind={isCompleted ? 'ui/checkSmall' : 'ui/bulletPoint'} color={tokens[color]} />
          )}
        </StepMark>
      }
      rightDetail={
        percent ? (
          <Typography variant="labelSmall" textColor="secondary">
            {percentText(percent, t)}
          </Typography>
        ) : null
      }
    />
  );
}
