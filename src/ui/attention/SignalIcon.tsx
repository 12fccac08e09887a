/*
 * Draws a signal strength as a list icon with a spoken label, both chosen by one key: the kind
 * names the picture and looks up its text.
 */
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListItemIcon } from '@/design-system';

const { weak, medium, strong } = tk.common.signal;
const names = {
  'ui/connectionWifiWeak': weak,
  'ui/connectionWifiMedium': medium,
  'ui/connectionWifiStrong': strong,
} as const;

/**
 * Derived from the table above, so a new strength needs its text there before the compiler accepts
 * it as a kind.
 */
export type SignalKind = keyof typeof names;

/** How well a device or a Wi-Fi is heard, for eyes and ears. */
export function SignalIcon({
  kind,
  ...iconProps
}: ComponentProps<typeof ListItemIcon> & { kind: SignalKind }) {
  const { t } = useTranslation();
  return (
    <ListItemIcon kind={kind} aria-hidden={false} role="img" aria-label={t(names[kind])} {...iconProps} />
  );
}
