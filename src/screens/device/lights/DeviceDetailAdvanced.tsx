/*
 * Shows one switch that sets whether a device publishes to the group named in the route. The
 * section appears only for an admin in advanced mode, on a connected network, with a group that is
 * found and a device that supports it. The switch position comes from the place of the device and
 * the spinner from the group members, so nothing is remembered here.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, observerFC, Switch } from '@/design-system';
import { SectionCell, SettingsSection } from '@/ui/lists/settingsSections';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { useLogger } from '@/ui/screen/useLogger';
import { useActiveNetwork, useDeviceSelection, useNetworkStore } from '@/ui/stores/storeHooks';

const wide = createViewStyle({ alignSelf: 'stretch' });

/** Each change is told once. */
const RETRANSMISSION = { publishRetransmitCount: 0, publishRetransmitIntervalSteps: 0 };

/** Lets experts have a light tell the group from whose page they came how it changes. */
export const DeviceDetailAdvanced = observerFC('DeviceDetailAdvanced', () => {
  const { t } = useTranslation();
  const logger = useLogger('DeviceDetailAdvanced');
  const { debug, adminStore } = useNetworkStore();
  const isForExperts = debug.isAdvancedMode && adminStore.isAdminUser;
  const network = useActiveNetwork();
  const device = useDeviceSelection();
  const { groupId } = useRootRoute<'DeviceScreen'>().params;
  const group = network?.groupStore.findGroupById(groupId);
  // The hooks stand above this return, so that they run in the same order whether or not the
  // section shows.
  if (!isForExperts || !network?.link.isConnected || !group || !device?.isPublishSettingsSupported) {
    return null;
  }
  const { header, publish } = tk.advanced_device_settings;
  // Serves the whole cell as well as the switch, whose new value it ignores. A failure ends in the
  // log alone.
  const toggle = () => {
    device.membership
      .onToggleGroup(group, 0, group.multicastAddress.asNumber, RETRANSMISSION)
      .catch((error) => logger.warn('the light did not take the group to tell', error));
  };
  return (
    <SettingsSection title={t(header)} style={wide}>
      <SectionCell
        primary={t(publish.state.header)}
        // A light can tell a group that this network doesn't have any more.
        secondary={`${t(publish.state.description)} ${device.place.publishLabel ?? '–'}`}
        loading={group.members.uiIsPublishingToDevice}
        rightDetail={
          group.members.uiIsPublishingToDevice ? null : (
            <Switch value={Boolean(device.place.publish)} onValueChange={toggle} />
          )
        }
        onPress={toggle}
      />
    </SettingsSection>
  );
});
