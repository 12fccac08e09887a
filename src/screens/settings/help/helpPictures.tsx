import type { MarkdownPictureProps } from '@/design-system';
import type { DrawingName } from '@/ui/pictures/DrawingSource';
import { Image } from '@/ui/pictures/Image';

const picture = (drawing: DrawingName) => (props: MarkdownPictureProps) => (
  <Image source={{ drawing }} {...props} />
);

export const boxPictures = {
  img1: picture('help/box6'),
  img2: picture('help/box4'),
  img3: picture('help/box2'),
  img4: picture('help/boxButton'),
};

export const remotePictures = {
  img1: picture('help/remoteControls'),
  img2: picture('help/remoteChannels'),
  img3: picture('help/remoteReset'),
};

export const remoteEcoPictures = { img1: picture('help/remoteEco') };
