export { tk } from '@/i18n/tk';
export { getLocalizedDeviceDefaultName } from './deviceDefaultNames';
export { getLocalizedIconDefaultName } from './iconDefaultNames';
export {
  asTranslatedText,
  dynamicText,
  type KeyOrText,
  toTranslatedText,
  type Translate,
  type TranslatedText,
} from './TranslatedText';
