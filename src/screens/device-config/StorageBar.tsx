import { tk } from '@/core/translation';
import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import {
  createViewStyle,
  HStack,
  ProgressBar,
  selectAndroidOrIOS,
  Typography,
  useTheme,
  VStack,
} from '@/design-system';

// Beside the button on Android, above it on iPhones.
const stretched = createViewStyle(selectAndroidOrIOS({ flex: 1 }, {}));

/** How much of a box's storage a plan of its ports takes. */
export function StorageBar({ percentage }: { percentage: number }) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <VStack
      spacing={spacing(1)}
      justifyContent="center"
      style={[stretched, selectAndroidOrIOS({ marginRight: spacing(3) }, { marginBottom: spacing(2) })]}
    >
      <HStack justifyContent="space-between">
        <Typography variant="labelMedium">{t(tk.device_config.storage)}</Typography>
        <Typography variant="labelMedium">{percentText(Math.trunc(percentage) / 100, t)}</Typography>
      </HStack>
      <ProgressBar value={percentage / 100} aria-label={t(tk.device_config.storage)} />
    </VStack>
  );
}
