export { tk } from '@/i18n/tk';
export { getLocalizedIconDefaultName } from './iconDefaultNames';
export {
  asTranslatedText,
  dynamicText,
  type KeyOrText,
  type Translate,
  type TranslatedText,
  toTranslatedText,
} from './TranslatedText';
