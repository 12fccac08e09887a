/*
 * Keeps the text key and the icon of each action in one table, keyed by the action's type. The two
 * lookups at the end read from it and give undefined for a type that it doesn't hold, so callers
 * need their own fallback.
 */
import type { IconKind } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';

const texts = tk.device.wallswitch;

/** What a gesture can do with a group of lights. */
const looks: { readonly [action: string]: { text: TextKey; icon?: IconKind } | undefined } = {
  none: { text: texts.action_none },
  on: { text: texts.action_turn_on, icon: 'ui/toggle' },
  off: { text: texts.action_turn_off, icon: 'ui/toggleOff' },
  toggle: { text: texts.action_toggle, icon: 'ui/toggle' },
  brightnessUp: { text: texts.action_brightness_up, icon: 'ui/brightnessPlus' },
  brightnessDown: { text: texts.action_brightness_down, icon: 'ui/brightnessMinus' },
  brightnessUpDown: { text: texts.action_brightness_up_down, icon: 'modules/brightness' },
  temperatureUp: { text: texts.action_temperature_up, icon: 'ui/temperaturePlus' },
  temperatureDown: { text: texts.action_temperature_down, icon: 'ui/temperatureMinus' },
  temperatureUpDown: { text: texts.action_temperature_up_down, icon: 'modules/temperature' },
  colorRight: { text: texts.action_color_right, icon: 'ui/colorPlus' },
  colorLeft: { text: texts.action_color_left, icon: 'ui/colorMinus' },
  colorRightLeft: { text: texts.action_color_right_left, icon: 'modules/color' },
};

/**
 * Undefined has two causes here: the action is unknown, or it has an entry without an icon, as
 * `none` does.
 */
export const iconForAction = (action: string): IconKind | undefined => looks[action]?.icon;
/**
 * `presetScene` has no entry, so it gives undefined and has to be handled by the caller. `none`
 * does have a text, `action_none`.
 */
export const translationKeyForAction = (action: string): TextKey | undefined => looks[action]?.text;
