import { useEffect, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { IndeterminateProgressBar, isIOS, ListItemLeadingIcon, useDrawnColors } from '@/design-system';
import { type WifiNetwork, wifi } from '@/platform/wifi';
import { SignalIcon } from '@/ui/attention/SignalIcon';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { useGatewayNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholderContainer, ImagePlaceholderTitle } from '@/ui/pictures/ImagePlaceholder';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';
import { gatewayPage } from './gatewayPage';
import { wifiIcon } from './wifiIcon';

const { selection } = tk.gateway.wifi;
const ids = testIds.device.gateway.wifi;

/** As a rule the gateway joins the Wi-Fi that its owner's phone is on. */
export const GatewayWifiSelectionScreen = gatewayPage(
  'GatewayWifiSelectionScreen',
  ({ gateway: { own, id: gatewayId } }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const { navigate } = useGatewayNavigation();
    /** Undefined until the phone has told. */
    const [network, setNetwork] = useState<WifiNetwork | null>();
    useEffect(() => wifi.follow(setNetwork), []);
    const accent = tokens['md.sys.color.primary'];
    const icon = wifiIcon(network?.strength);
    return (
      <Screen title={t(selection.title)} modal={isIOS}>
        <ScreenScrollView>
          {network === undefined ? (
            <>
              <IndeterminateProgressBar />
              <ImagePlaceholderContainer>
                <ImagePlaceholderTitle>{t(tk.gateway.network_configuration.info)}</ImagePlaceholderTitle>
              </ImagePlaceholderContainer>
            </>
          ) : (
            <SettingsSection>
              {network ? (
                <SectionCell
                  primary={network.ssid}
                  leftDetail={icon && <SignalIcon kind={icon} size={18} />}
                  rightDetail={<SectionChevron />}
                  testID={ids.ssid}
                  onPress={() => {
                    own.onSetSsid(network.ssid);
                    navigate('GatewayWifiPasswordScreen', { gatewayId });
                  }}
                />
              ) : null}
              <SectionCell
                primary={t(selection.other)}
                primaryProps={{ style: { color: accent } }}
                leftDetail={<ListItemLeadingIcon kind="ui/add" color={accent} />}
                rightDetail={<SectionChevron />}
                testID={ids.other}
                onPress={() => navigate('GatewayWifiCustomScreen', { gatewayId })}
              />
            </SettingsSection>
          )}
        </ScreenScrollView>
      </Screen>
    );
  },
);
