/*
 * Shows how the middle button of a remote switches lights and lets the user change it where the
 * device allows a choice. A device with a fixed behaviour gets a single row to read. Others must
 * have attention first, and until then a waiting view takes the place of the options. A press
 * hands the behaviour to the device's upkeep, and the marks on the rows follow the device's own
 * state, not a local selection.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  CompatIcon,
  InfoBox,
  observerFC,
  ProgressIndicator,
  useDrawnColors,
  useTheme,
} from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { DeviceRemoteBehaviour } from '@/mesh/formats/switchingBehaviour';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { SectionCell, SettingsSection } from '@/ui/lists/settingsSections';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceStore } from '@/ui/stores/storeHooks';

const { behaviour: texts } = tk.device_settings.remote;
const { LegacyToggle, UnsyncedToggle } = DeviceRemoteBehaviour;

/**
 * The rows appear in this order, and the behaviour doubles as the React key, so it must be unique.
 */
const options = [
  { behaviour: LegacyToggle, text: texts.toggle },
  { behaviour: UnsyncedToggle, text: texts.alternate },
] as const;
/** From so many lights on, some may miss a command and then do the opposite of the others. */
const LARGE_NETWORK = 10;

/** What the middle of a remote does. */
export const RemoteBehaviourSettingsScreen = devicePage('RemoteBehaviourSettingsScreen', ({ device }) => {
  const { t } = useTranslation();
  if (!device.controls?.module) return null;
  const {
    type,
    nameLabel,
    supportsTapOnHoldOffRemoteBehaviourOnly: isFixed,
    reach: { uiHasAttention },
  } = device;
  // A fixed behaviour is merely displayed, so nothing has to be sent and the remote needn't be
  // awake for it.
  if (!uiHasAttention && !isFixed) {
    return (
      <BatteryAwaitAttentionScreenView
        isMember
        showConnectionToast
        deviceType={type}
        deviceName={nameLabel}
      />
    );
  }
  return (
    <Screen title={t(texts.scene_title)}>
      <ScreenScrollView>
        {isFixed ? <FixedBehaviour /> : <BehaviourOptions device={device} />}
      </ScreenScrollView>
    </Screen>
  );
});

function DoneIcon() {
  return <CompatIcon kind="ui/done" color={useDrawnColors()['md.sys.color.primary']} />;
}

/**
 * Has no onPress, as there is nothing to choose. The check mark stands there regardless of the
 * stored switchingBehaviour.
 */
function FixedBehaviour() {
  const { t } = useTranslation();
  return (
    <SettingsSection title={t(texts.v2.section_title)}>
      <SectionCell
        primary={t(texts.alternate.title)}
        secondary={t(texts.v2.alternate_hint)}
        secondaryProps={{ dynamicLineCount: true }}
        rightDetail={<DoneIcon />}
      />
    </SettingsSection>
  );
}

const BehaviourOptions = observerFC<{ device: Device }>('BehaviourOptions', ({ device }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  // Without a store the count is 0, so the warning stays away.
  const actuatorCount = useDeviceStore()?.actuatorDevices.length ?? 0;
  const { switchingBehaviour, isConfiguring, upkeep } = device;
  const warning = tk.alert.control_large.group;
  return (
    <>
      <SettingsSection title={t(texts.section_title)}>
        {options.map(({ behaviour, text }) => {
          // While configuring, the spinner sits on the option that isn't held yet, and the held
          // one loses its check mark. With LegacyToggle held, UnsyncedToggle spins, and once the
          // device holds UnsyncedToggle and is done, the check mark is there. The expression can
          // yield false, which is turned into undefined for rightDetail.
          const isHeld = switchingBehaviour === behaviour;
          const mark = isConfiguring ? !isHeld && <ProgressIndicator size={24} /> : isHeld && <DoneIcon />;
          return (
            <SectionCell
              key={behaviour}
              primary={t(text.title)}
              secondary={t(text.hint)}
              secondaryProps={{ dynamicLineCount: true }}
              disabled={isConfiguring}
              rightDetail={mark || undefined}
              onPress={() => void upkeep.onPressChangeSwichingBehaviour(behaviour)}
            />
          );
        })}
      </SettingsSection>
      {switchingBehaviour === LegacyToggle && !isConfiguring && actuatorCount >= LARGE_NETWORK ? (
        <InfoBox
          detailIcon="ui/information"
          title={t(warning.remote)}
          description={t(warning.remote_description)}
          style={{ margin: spacing(2) }}
        />
      ) : null}
    </>
  );
});
