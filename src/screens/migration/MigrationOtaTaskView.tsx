import { CompatIcon, MaterialListItem, ProgressIndicator, Typography, useDrawnColors } from '@/design-system';

interface MigrationOtaTaskViewProps {
  title: string;
  isCompleted: boolean;
  isProcessing: boolean;
  isError?: boolean;
  /** From 0 to 1. */
  percent?: number;
}

/** A step of an update. */
export function MigrationOtaTaskView({
  title,
  isCompleted,
  isProcessing,
  isError = false,
  percent = 0,
}: MigrationOtaTaskViewProps) {
  const tokens = useDrawnColors();
  const color = isError
    ? 'md.sys.color.error'
    : isCompleted
      ? 'md.sys.color.secondary'
      : 'md.sys.color.on-surface-variant';
  return (
    <MaterialListItem
      primary={title}
      leftDetail={
        isProcessing ? (
          <ProgressIndicator size="small" />
        ) : (
          <CompatIcon kind={isCompleted ? 'ui/checkSmall' : 'ui/bulletPoint'} color={tokens[color]} />
        )
      }
      rightDetail={
        percent ? (
          <Typography variant="labelSmall" textColor="secondary">
            {`${Math.round(percent * 100)} %`}
          </Typography>
        ) : null
      }
    />
  );
}
