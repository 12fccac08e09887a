import { tk } from '@/core/translation';
import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import { HStack, ProgressBar, Typography, useTheme, VStack } from '@/design-system';

/** How much of a box's storage a plan of its ports takes. */
export function StorageBar({ percentage }: { percentage: number }) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <VStack flex spacing={spacing(1)} justifyContent="center">
      <HStack justifyContent="space-between">
        <Typography variant="labelMedium">{t(tk.device_config.storage)}</Typography>
        <Typography variant="labelMedium">{percentText(Math.trunc(percentage) / 100, t)}</Typography>
      </HStack>
      <ProgressBar value={percentage / 100} aria-label={t(tk.device_config.storage)} />
    </VStack>
  );
}
