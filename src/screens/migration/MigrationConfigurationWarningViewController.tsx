import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, InfoBox, observerFC, Typography, useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { CardListItem } from '@/ui/lists/CardListItem';
import { useDeviceStore } from '@/ui/stores/storeHooks';

const wide = createViewStyle({ alignSelf: 'stretch' });

/** The boxes that lose their receiver for EnOcean switches. */
export const MigrationConfigurationWarningViewController = observerFC(
  'MigrationConfigurationWarningVC',
  () => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { description, info } = tk.migration.configuration;
    return (
      <VStack flex justifyContent="center" spacing={spacing(2)} padding={spacing(2)}>
        <Typography align="center">{t(description)}</Typography>
        <ReachedLimitDeviceListItem devices={useDeviceStore()?.reachedLimitDevices ?? []} />
        <InfoBox detailIcon="ui/idea" description={t(info)} style={wide} />
      </VStack>
    );
  },
);

const ReachedLimitDeviceListItem = observerFC<{ devices: readonly Device[] }>(
  'ReachedLimitDeviceListItem',
  ({ devices }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    return (
      <VStack spacing={spacing(1)} style={wide}>
        {devices.map(({ id, type, nameLabel }) => (
          <CardListItem
            key={id}
            inactive
            withoutPadding
            enabled={false}
            primary={nameLabel}
            secondary={t(tk.migration.configuration.device_subtitle)}
            leftDetail={<ListItemDeviceIcon deviceType={type} inactive />}
          />
        ))}
      </VStack>
    );
  },
);
