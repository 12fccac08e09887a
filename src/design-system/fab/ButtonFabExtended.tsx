import { ButtonFab, type ButtonFabProps } from './ButtonFab';

export const ButtonFabExtendedHeight = 56;

/** A floating button with a label. */
export function ButtonFabExtended(props: ButtonFabProps) {
  return <ButtonFab extended {...props} />;
}
ButtonFabExtended.displayName = 'ButtonFabExtended';
