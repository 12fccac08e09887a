/*
 * Loads three weights of the text font as soon as the module is imported, and settles one promise
 * when all are registered with the document; if one fails, the promise rejects.
 */
import { Asset } from 'expo-asset';
import { textFontFamily } from './textFontFamily';

const faces = {
  400: require('../../../assets/fonts/Inter-Regular.woff2'),
  500: require('../../../assets/fonts/Inter-Medium.woff2'),
  700: require('../../../assets/fonts/Inter-Bold.woff2'),
};

async function loadFace([weight, file]: [weight: string, file: number]) {
  const face = new FontFace(textFontFamily, `url(${Asset.fromModule(file).uri})`, { weight });
  document.fonts.add(await face.load());
}

/** Until then, texts show and measure in the browser's own font. */
export const textFontLoaded: Promise<void> = Promise.all(Object.entries(faces).map(loadFace)).then(() => {});
