import type { TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { HoldAction, TapAction } from '@/mesh/formats/moduleTarget';

type ActionType = TapAction['type'] | HoldAction['type'];
type ActionTexts = { readonly [type in ActionType]?: TextKey };

const texts = tk.device.wallswitch;

const switchTexts: ActionTexts = {
  on: texts.action_turn_on,
  off: texts.action_turn_off,
  toggle: texts.action_toggle,
};

const tapTexts: ActionTexts = { ...switchTexts, presetScene: texts.action_preset };

const holdTexts: ActionTexts = {
  ...switchTexts,
  brightnessUp: texts.action_brightness_up,
  brightnessDown: texts.action_brightness_down,
  brightnessUpDown: texts.action_brightness_up_down,
  temperatureUp: texts.action_temperature_up,
  temperatureDown: texts.action_temperature_down,
  temperatureUpDown: texts.action_temperature_up_down,
  colorLeft: texts.action_color_left,
  colorRight: texts.action_color_right,
  colorRightLeft: texts.action_color_right_left,
};

const useActionText = (table: ActionTexts, { type }: { type: ActionType }): TranslatedText =>
  useTranslation().t(table[type] ?? texts.action_none);

/** What a press does. */
export const useTapDescription = (action: { type: ActionType }) => useActionText(tapTexts, action);

/** What a button does while it is held. */
export const useHoldDescription = (action: { type: ActionType }) => useActionText(holdTexts, action);
