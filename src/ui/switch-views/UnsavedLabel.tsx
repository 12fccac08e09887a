import { useTranslation } from '@/core/translation/translations';
import { HStack, Typography } from '@/design-system';
import { tk } from '@/i18n/tk';
import { IndicatorIcon } from '../screen/IndicatorIcon';

/** Somebody wishes more of a control than it does yet. */
export function UnsavedLabel() {
  const { t } = useTranslation();
  return (
    <HStack alignItems="center" spacing={8}>
      <IndicatorIcon />
      <Typography variant="bodyMedium">{t(tk.device.wallswitch.unsaved.title)}</Typography>
    </HStack>
  );
}
