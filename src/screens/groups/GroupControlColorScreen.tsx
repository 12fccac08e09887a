/*
 * Lets the user pick one hue and saturation for a whole group. The control shows the values of
 * group.output, and its h and s become hue and saturation on the way back. While the finger
 * slides, the values go to light.move; the final ones go to light.release.
 */
import { useTranslation } from '@/core/translation/translations';
import { tk } from '@/i18n/tk';
import { ColorControlViewController } from '@/ui/controls/ColorControlViewController';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

export const GroupControlColorScreen = groupPage('GroupControlColorScreen', ({ group }) => {
  const { t } = useTranslation();
  // A connection state that is null or undefined counts as disconnected, so the control stays
  // disabled.
  const isConnected = useIsNetworkConnected() ?? false;
  return (
    <ClosableScreen title={t(tk.device_settings.color)}>
      <KeyboardAwareScreenScrollView>
        <ColorControlViewController
          value={{ h: group.output.hue, s: group.output.saturation }}
          disabled={!isConnected}
          onChangeValue={({ h, s }) => group.output.light.move({ hue: h, saturation: s })}
          onSlidingComplete={({ h, s }) => group.output.light.release({ hue: h, saturation: s })}
        />
      </KeyboardAwareScreenScrollView>
    </ClosableScreen>
  );
});
