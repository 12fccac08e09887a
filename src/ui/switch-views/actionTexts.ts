/*
 * Turns the type of an action into translated text for display, using the keys from the action
 * table. A type without a key reads as `action_none`.
 */
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { tk } from '@/i18n/tk';
import type { HoldAction, TapAction } from '@/mesh/formats/moduleTarget';
import { translationKeyForAction } from './actionLooks';

const { action_none, action_preset } = tk.device.wallswitch;

/** What a press does. */
export function useTapDescription({ type }: { type: TapAction['type'] }): TranslatedText {
  const { t } = useTranslation();
  // The preset has to be tested first: the table has no entry for it, so it would otherwise fall
  // back to `action_none`.
  return t(type === 'presetScene' ? action_preset : (translationKeyForAction(type) ?? action_none));
}

/** What a button does while it is held. */
export function useHoldDescription({ type }: { type: HoldAction['type'] }): TranslatedText {
  const { t } = useTranslation();
  return t(translationKeyForAction(type) ?? action_none);
}
