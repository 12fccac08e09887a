/*
 * Draws one device of the network with its state, its signal and its switch. All it shows comes
 * from the development store: the latest scan, the reported on/off state, the connection and the
 * marks for a busy or unreachable device. Presses go back to the store as connect or switch, and
 * the store's changes then draw the row again. A failed attempt adds an error box whose button
 * tries to connect, even if it was switching that failed.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { asTranslatedText, dynamicText, tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ErrorBox, ErrorBoxButton, ListItem, ListItemLeadingIcon, Switch, useTheme } from '@/design-system';
import type { DevelopmentStore } from './DevelopmentStore';
import type { HomeDevice } from './HomeDevice';
import { SignalStrength } from './SignalStrength';

interface Props {
  store: DevelopmentStore;
  device: HomeDevice;
}

/** A press connects the phone to the device; the switch at the end of the row switches it. */
export const HomeDeviceRow = observer(function HomeDeviceRow({ store, device }: Props) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  // The scan hears all devices, and the row is about one.
  const heard = useMemo(() => computed(() => store.signalOf(device)), [store, device]);
  // Reading through the computed makes the row depend on the result for this device. Another
  // device entering the scan list leaves that result as it was, so this row isn't drawn again.
  const signal = heard.get();
  // Undefined means not reported yet, or not switchable. The text then leaves the state out, while
  // the switch has to show something and stands at off.
  const isOn = device.canSwitch ? store.isOn(device) : undefined;
  const { on, off } = tk.device_settings.controls;
  // Parts that don't apply are false and drop out before joining. A device that reported on, is
  // connected and is heard gives three parts with two dots between them; one that was neither
  // heard nor reported gives its type and the note on reach.
  const states = [
    getLocalizedDeviceDefaultName(device.type, t),
    isOn !== undefined && t(isOn ? on : off),
    store.isConnectedTo(device) && t(tk.device_settings.settings.ble.connected),
    store.isReady && !signal && asTranslatedText('Asleep or out of reach'),
  ];
  return (
    <ListItem
      testID={`device-${device.name}`}
      primary={dynamicText(device.name)}
      secondary={states.filter(Boolean).join(' · ')}
      leftDetail={<ListItemLeadingIcon kind={device.icon} size={24} disabled={!signal} />}
      loading={store.busy === device}
      rightDetail={
        <>
          {signal ? <SignalStrength peripheral={signal} /> : null}
          {device.canSwitch ? (
            <Switch
              aria-label={device.name}
              value={isOn ?? false}
              disabled={!store.isReady}
              onValueChange={(value) => store.switch(device, value)}
            />
          ) : null}
        </>
      }
      bottomDetail={
        store.outOfReach === device ? (
          <ErrorBox
            title={t(tk.device_settings.delete.unreachable_popup.title)}
            description={t(tk.device_settings.delete.unreachable_popup.text)}
            action1={
              <ErrorBoxButton onPress={() => store.connect(device)}>{t(tk.common.retry)}</ErrorBoxButton>
            }
            style={{ marginHorizontal: spacing(2), marginBottom: spacing(1) }}
          />
        ) : null
      }
      onPress={() => store.connect(device)}
    />
  );
});
