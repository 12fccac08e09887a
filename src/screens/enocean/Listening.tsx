/*
 * Shows a spinner and a waiting text while isListening is true, and otherwise makes them
 * transparent but leaves them in the layout, so that nothing around them jumps; aria-hidden
 * changes along with it and keeps screen readers from announcing what can't be seen.
 */
import { ActivityIndicator } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { HStack, Typography, useDrawnColors, useTheme } from '@/design-system';

/** Whether it is worth pressing anything. */
export function Listening({ isListening }: { isListening: boolean }) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const primary = useDrawnColors()['md.sys.color.primary'];
  return (
    <HStack
      alignItems="center"
      spacing={spacing(1)}
      aria-hidden={!isListening}
      style={{ opacity: isListening ? 1 : 0 }}
    >
      <ActivityIndicator aria-hidden size="small" color={primary} />
      <Typography variant="titleMedium" textColor="accent">
        {t(tk.device_config.enocean.autocommission.wait_label)}
      </Typography>
    </HStack>
  );
}
