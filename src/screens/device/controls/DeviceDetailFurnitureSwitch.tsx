/*
 * Draws the page of a wheel that has a single module. Whether module.held leads to a group decides
 * both halves of the page: with a group it shows the controls of that group and a hint as the
 * footer, without one a placeholder picture and the button to connect. The row for the use of the
 * wheel is there in both cases, as long as there is a module.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme, VStack } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { FurnitureSwitchPlaceholder } from '@/ui/pictures/devicePlaceholders';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { InfoParagraph } from '../frame/InfoParagraph';
import { AboveToast } from './AboveToast';
import { ConnectFooter } from './ConnectFooter';
import { RemoteWheelViewController } from './RemoteWheelViewController';
import { TargetGroupViewController } from './TargetGroupViewController';
import { UnsavedChoice } from './UnsavedChoice';
import { useTargetGroup } from './useFoundTarget';

/** A wheel in a piece of furniture. */
export const DeviceDetailFurnitureSwitch = observerFC<{ device: DeviceOfKind<'furnitureSwitch'> }>(
  'DeviceDetailFurnitureSwitch',
  ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    // Added to the padding of the hint, so that the text stays clear of the area the system keeps
    // at the bottom of the screen.
    const { bottom } = useSafeAreaInsets();
    const { module } = device.controls;
    // A module can be there without a group, so the controls test for both while the wheel row
    // tests for the module alone.
    const group = useTargetGroup(module?.held);
    return (
      <DeviceDetailScreen
        device={device}
        ScreenFooterComponent={
          group ? (
            <VStack style={{ paddingBottom: spacing(2) + bottom }}>
              <InfoParagraph>{t(tk.device.remote.reset_channel_replacement)}</InfoParagraph>
            </VStack>
          ) : (
            <ConnectFooter module={module} isGuarded />
          )
        }
      >
        <ScreenScrollView>
          <UnsavedChoice module={module} />
          {module && group ? (
            <TargetGroupViewController module={module} group={group} />
          ) : (
            <FurnitureSwitchPlaceholder />
          )}
          <AboveToast>{module ? <RemoteWheelViewController module={module} /> : null}</AboveToast>
        </ScreenScrollView>
      </DeviceDetailScreen>
    );
  },
);
