/*
 * Shows a picture of a full or an empty battery, with the matching status text as its title.
 */
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ImagePlaceholder } from '../pictures/ImagePlaceholder';
import { illustrations } from '../pictures/illustrations';

interface BatteryViewProps extends Partial<ComponentProps<typeof ImagePlaceholder>> {
  /** The battery is nearly empty. */
  warning?: boolean;
}

export function BatteryView({ warning = false, ...placeholderProps }: BatteryViewProps) {
  const { t } = useTranslation();
  // One key selects both picture and text, so the two can't contradict each other. A caller's own
  // `image` or `title` still replaces either.
  const state = warning ? 'empty' : 'full';
  return (
    <ImagePlaceholder
      image={illustrations.battery[state]}
      title={t(tk.device_settings.check.battery.status.description[state])}
      {...placeholderProps}
    />
  );
}
