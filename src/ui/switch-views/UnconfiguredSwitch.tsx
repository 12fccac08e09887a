import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import { ImagePlaceholderContainer, ImagePlaceholderTitle } from '../pictures/ImagePlaceholder';
import { JungSwitchLayoutPreview } from './JungSwitchLayoutPreview';
import { SwitchImage } from './SwitchImage';
import type { PicturedSwitch } from './switchFaces';

/** A switch whose buttons do nothing yet. */
export const UnconfiguredSwitch = observerFC<{ switchDevice: PicturedSwitch }>(
  'UnconfiguredSwitch',
  ({ switchDevice }) => {
    const { t } = useTranslation();
    const { type, layout } = switchDevice;
    return (
      <ImagePlaceholderContainer flex={false}>
        {layout ? (
          <JungSwitchLayoutPreview type={type} layout={layout} />
        ) : (
          <SwitchImage switchDevice={switchDevice} />
        )}
        <ImagePlaceholderTitle>{t(tk.device.wallswitch.unconfigured)}</ImagePlaceholderTitle>
      </ImagePlaceholderContainer>
    );
  },
);
