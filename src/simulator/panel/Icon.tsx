import { CompatIcon, type IconKind } from '@/design-system';

interface Props {
  kind: IconKind;
  size?: number;
}

/** In the colour of the text around it. */
export const Icon = ({ kind, size = 20 }: Props) => (
  <CompatIcon kind={kind} size={size} color="currentcolor" />
);
