import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { permissionsService } from '@/core/services/permissionsService';
import { tk } from '@/core/translation';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, InfoBox, InfoBoxButton, isIOS } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { blePeripheralBridge } from '@/link/commands/blePeripheralBridge';
import { CommandSender } from '@/link/commands/CommandSender';
import type { AdvertisedCommand } from '@/link/commands/calculatePayload';
import type { Peripheral } from '@/link/scan/Peripheral';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { ToastSystemRequirementsViewController } from '@/ui/feedback/ToastSystemRequirementsViewController';
import { SimpleDeviceList } from '@/ui/lists/SimpleDeviceList';
import { useFindMember } from '@/ui/lists/useFindMember';
import { BleMissingPermissionsScreenView } from '@/ui/permissions/BleMissingPermissionsScreenView';
import { useBlePermissionsCheck } from '@/ui/permissions/useBlePermissionsCheck';
import { Placeholder } from '@/ui/results/Placeholder';
import { Screen } from '@/ui/screen/Screen';
import { useBleAdapterStore, useScanStore } from '@/ui/stores/storeHooks';
import type { HelpEntry } from '../help/HelpEntry';
import { useOpenHelp } from '../help/useOpenHelp';

interface CommandScreenViewProps {
  title: string;
  command: AdvertisedCommand;
  texts: Readonly<Record<'title' | 'description' | 'button_title', TextKey>>;
  help: HelpEntry;
  /** Whether a device of this type would be helped by it. */
  isFor?: (type: string) => boolean;
  /** Asks before a device is told. */
  ask?: (deviceName: TranslatedText, tell: () => void) => void;
  onSent?: () => void;
}

const box = createViewStyle({ margin: 16 });

/** Devices close by, of this network or not. A press tells one of them something, without a connection or a key. */
export const CommandScreenView = observer(function CommandScreenView({
  title,
  command,
  texts,
  help,
  isFor = () => true,
  ask = (_, tell) => tell(),
  onSent,
}: CommandScreenViewProps) {
  const { t } = useTranslation();
  const openHelp = useOpenHelp();
  const scanStore = useScanStore();
  const findMember = useFindMember();
  const { isBleAvailable } = useBleAdapterStore();
  const isPermitted = useBlePermissionsCheck();
  const [sender] = useState(
    () => new CommandSender({ bridge: blePeripheralBridge, permissionsService }, command),
  );
  useFocusEffect(
    useCallback(() => {
      if (!isPermitted || !isBleAvailable) return;
      scanStore.startScan();
      return () => {
        scanStore.stopScan();
        sender.stop();
      };
    }, [isPermitted, isBleAvailable, scanStore, sender]),
  );
  const tell = async (device: Peripheral) => {
    scanStore.stopScan();
    if (await sender.send(device)) onSent?.();
  };
  const nameOf = (device: Peripheral) => findMember(device)?.nameLabel ?? device.displayName;

  if (!isPermitted) return <BleMissingPermissionsScreenView />;
  const { placeholder } = tk.device_update;
  const { sending, not_sent } = tk.device_reset;
  const message = sender.receiver
    ? t(sending, { deviceName: nameOf(sender.receiver) })
    : sender.hasFailed && t(not_sent);
  return (
    <Screen
      title={title}
      variant="center-aligned"
      modal={isIOS}
      ScreenOverlayContent={
        message ? <SnackBarWrapped label={message} /> : <ToastSystemRequirementsViewController />
      }
    >
      <SimpleDeviceList
        deviceList={scanStore.scanUIController.peripherals.filter((device) =>
          isFor(findMember(device)?.type ?? device.type),
        )}
        isBleScanning
        onPressDevice={(device) => ask(nameOf(device), () => void tell(device))}
        ListHeaderComponent={
          <InfoBox
            style={box}
            title={t(texts.title)}
            description={t(texts.description)}
            action1={<InfoBoxButton onPress={() => openHelp(help)}>{t(texts.button_title)}</InfoBoxButton>}
          />
        }
        ListEmptyComponent={
          <Placeholder disabled title={t(placeholder.title)} description={t(placeholder.description)} />
        }
      />
    </Screen>
  );
});
