// The one place from which screens take the design system. Its own views import one another's files directly.
export { Button } from './buttons/Button';
export { Paragraph } from './buttons/Paragraph';
export { AnimatedElevation } from './elevation/AnimatedElevation';
export { Elevation } from './elevation/Elevation';
export { calculateIOSElevation } from './elevation/iosShadow';
export { TouchableElevation } from './elevation/TouchableElevation';
export { AnimatedIcon, CompatIcon } from './icons';
export { InteractionState } from './state-layer/InteractionState';
export { StateLayer } from './state-layer/StateLayer';
export { Surface } from './surfaces/Surface';
export { TouchableSurface } from './surfaces/TouchableSurface';
export * from './theme';
export { Touchable } from './touchables/Touchable';
export { TouchableWithoutFeedback } from './touchables/TouchableWithoutFeedback';
export { Typography } from './typography/Typography';
export { typographyStyleForVariant } from './typography/typographyStyleForVariant';
export * from './utilities';
