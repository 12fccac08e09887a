import { CompatIcon } from '@/design-system/icons';
import type { IconKind } from '@/design-system/icons/IconKind';

interface Props {
  kind: IconKind;
  size?: number;
}

/** In the colour of the text around it. */
export const Icon = ({ kind, size = 20 }: Props) => (
  <CompatIcon kind={kind} size={size} color="currentcolor" />
);
