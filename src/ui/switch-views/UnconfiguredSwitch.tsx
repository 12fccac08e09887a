/*
 * Shows the same title under one of two pictures of a switch. The presence of a layout on the
 * device decides between the ready picture of its face and a preview drawn from type and layout.
 */
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import {
  ImagePlaceholder,
  ImagePlaceholderContainer,
  ImagePlaceholderTitle,
} from '../pictures/ImagePlaceholder';
import { JungSwitchLayoutPreview } from './JungSwitchLayoutPreview';
import { type PicturedSwitch, switchFace } from './switchFaces';

/** A switch whose buttons do nothing yet. */
export const UnconfiguredSwitch = observerFC<{ switchDevice: PicturedSwitch }>(
  'UnconfiguredSwitch',
  ({ switchDevice }) => {
    const { t } = useTranslation();
    const { type, layout } = switchDevice;
    const title = t(tk.device.wallswitch.unconfigured);
    // Without a layout there is nothing to draw the preview from, so the picture from `switchFace`
    // is used.
    if (!layout) return <ImagePlaceholder image={switchFace(switchDevice).picture} title={title} />;
    return (
      <ImagePlaceholderContainer flex={false}>
        <JungSwitchLayoutPreview type={type} layout={layout} />
        <ImagePlaceholderTitle>{title}</ImagePlaceholderTitle>
      </ImagePlaceholderContainer>
    );
  },
);
