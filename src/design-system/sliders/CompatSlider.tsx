/*
 * Presets `Slider` with a 12 point track, a 22 point high thumb, no shadows and no written label.
 * Of its colours, only that of the filled part comes from the theme.
 */
import { drawnColors } from '../theme/drawnColors';
import { withDefaultThemedProps } from '../utilities/withDefaultProps';
import { Slider } from './Slider';

/** A slim slider without a label. */
export const CompatSlider = withDefaultThemedProps(Slider, (theme) => ({
  disableShadows: true,
  labelVariant: 'never',
  style: { height: 22, borderRadius: 0 },
  thumbStyle: { height: 22, width: 12, borderRadius: 6, backgroundColor: '#D6153E' },
  trackStyle: { height: 12, borderRadius: 4, opacity: 1 },
  minimumTrackTintColor: drawnColors(theme)['md.sys.color.on-surface-variant'],
  maximumTrackTintColor: '#FAFAFA',
}));
CompatSlider.displayName = 'CompatSlider';
