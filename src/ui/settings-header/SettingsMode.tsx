/*
 * Offers the two app modes as a segmented button, and a still pill of text to take its place when
 * the choice is locked. The button holds no mode of its own: it shows `appMode` and reports a
 * press, and the caller does the switching.
 */
import { View } from 'react-native';
import type { AppSettings } from '@/core/app-settings/appSettings';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ButtonSegmented, createViewStyle, Typography, useTheme } from '@/design-system';
import { testIds } from '../testIds';

type AppMode = AppSettings['appMode'];

interface SettingsModeButtonProps {
  /**
   * The segment shown as selected; 'user' also gets a colour of its own, while 'project' keeps the
   * default.
   */
  appMode: AppMode;
  disabled?: boolean;
  /** Told when the other mode is pressed. */
  onPressMode: () => void;
}

/** Chooses between setting a home up and living in it. */
export function SettingsModeButton({ appMode, disabled = false, onPressMode }: SettingsModeButtonProps) {
  const { t } = useTranslation();
  return (
    <ButtonSegmented<AppMode>
      selectable={[
        { value: 'project', label: t(tk.settings.mode.setup) },
        { value: 'user', label: t(tk.settings.mode.control) },
      ]}
      selected={appMode}
      selectedColor={appMode === 'user' ? 'md.sys.color.secondary-container' : undefined}
      withSelectedIcon={false}
      disabled={disabled}
      testID={testIds.network.appMode}
      onSelect={(mode) => {
        // The callback carries no mode, which is enough with two of them: a press that gets
        // through means the other one. Without this check, pressing 'user' while in 'user' would
        // look like a wish to leave it.
        if (mode !== appMode) onPressMode();
      }}
    />
  );
}

/**
 * The border's radius and colour come from the theme, so they are added at render.
 */
const pill = createViewStyle({ height: 48, borderWidth: 1, alignItems: 'center', justifyContent: 'center' });

/** Stands where the mode is chosen while only an administrator may. */
export function SettingsModeLockedView() {
  const { tokens } = useTheme();
  const { t } = useTranslation();
  return (
    <View
      style={[
        pill,
        { borderRadius: tokens['md.sys.shape.corner.full'], borderColor: tokens['md.sys.color.outline'] },
      ]}
    >
      <Typography textColor="secondary">{t(tk.settings.mode.locked)}</Typography>
    </View>
  );
}
