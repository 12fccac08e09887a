import { Asset } from 'expo-asset';
import { textFontFamily } from './typographyStyleForVariant';

const faces = {
  400: require('../../../assets/fonts/Inter-Regular.woff2'),
  500: require('../../../assets/fonts/Inter-Medium.woff2'),
  700: require('../../../assets/fonts/Inter-Bold.woff2'),
};

/** Rejects when a file can't be loaded. Texts then show in the browser's own font. */
export async function loadTextFont(): Promise<void> {
  await Promise.all(
    Object.entries(faces).map(async ([weight, file]) => {
      const face = new FontFace(textFontFamily, `url(${Asset.fromModule(file).uri})`, { weight });
      document.fonts.add(await face.load());
    }),
  );
}
