import { action, observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useRef, useState } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { Button, HStack, PhoneFrame, type StoryEntry, Typography, VStack } from '@/design-system';
import type { ModuleConfigurationState } from '@/devices/parts/controls/ModuleConfigurationState';
import { tk } from '@/i18n/tk';
import type { SwitchGroupTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { IsolatedNavigation } from '../navigation/IsolatedNavigation';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { ScreenSuccessView } from '../results/ScreenSuccessView';
import { Screen } from '../screen/Screen';
import { SwitchAndRemoteErrorScreenView } from '../switch-views/configurationErrorViews';
import { GroupListItemViewController } from '../switch-views/GroupListItemViewController';
import {
  type ModuleInConfiguration,
  SensorAndRemoteViewController,
} from '../switch-views/SensorAndRemoteViewController';
import { WallSwitchGroupViewController } from '../switch-views/WallSwitchGroupViewController';
import { StoryStores } from './StoryStores';

const group = 'Switches';

/** Switches itself and no lamp. */
const makeGroup = (uiNameLabel: string, iconType: string, isOn: boolean) =>
  observable({
    id: uiNameLabel,
    uiNameLabel,
    iconType,
    extentLabel: '4 devices',
    output: {
      isPowerOn: isOn,
      onPressToggleGenericOnOff: action(function (this: { isPowerOn: boolean }) {
        // It has to be called as a method of `output`, because `this` is then the observable
        // object whose change redraws the rows. An arrow function would have no such `this`.
        this.isPowerOn = !this.isPowerOn;
      }),
    },
  }) as unknown as Group;

/**
 * Made once for the module, so a group that was switched stays so when a story is opened again.
 * The name is also the id and the React key, so two groups need different names.
 */
const kitchen = makeGroup('Kitchen', 'rooms/kitchen', true);
const bedroom = makeGroup('Bedroom', 'rooms/bedroom', false);

const sunset = { name: 'Sunset', icon: 'ui/sunset', color: '#cf3636', onPressRecall: () => {} };
/**
 * The lookups ignore what they are asked for: group '0' and scene number 2 in `behaviour` lead to
 * the kitchen and the sunset, as would any other number.
 */
const networkActive = {
  link: { isConnected: true },
  groupStore: { findGroupById: () => kitchen },
  sceneStore: { findSceneByNumber: () => sunset as unknown as Scene },
};

const GroupRows = () => (
  <StoryStores networkStore={{ networkActive }}>
    <VStack spacing={8}>
      {[kitchen, bedroom].map((one) => (
        <GroupListItemViewController key={one.id} group={one} onPressGroup={() => {}} />
      ))}
    </VStack>
  </StoryStores>
);

const behaviour: SwitchGroupTarget = {
  type: 'group',
  groupId: '0',
  tap: { type: 'on' },
  hold: { type: 'brightnessUpDown' },
  tapTap: { type: 'presetScene', sceneNumber: 2 },
  tapHold: { type: 'none' },
};

const FirstButton = () => (
  <Screen title="Button 1" backButton="none">
    <WallSwitchGroupViewController
      device={{ id: '', controls: { uiSelectedModuleId: 0 } }}
      behaviour={behaviour}
    />
  </Screen>
);

const Gestures = () => (
  <StoryStores networkStore={{ networkActive }}>
    <PhoneFrame>
      <IsolatedNavigation pages={[{ name: 'DeviceScreen', component: FirstButton }]} />
    </PhoneFrame>
  </StoryStores>
);

/** A remote that does what the buttons below the phone say. */
const makeRemote = () =>
  observable(
    {
      device: {
        id: 'remote',
        type: 'com.orvanta.remote',
        nameLabel: 'Remote',
        reach: { uiHasAttention: false },
      },
      deviceModuleConfigurationState: { type: 'idle' } as ModuleConfigurationState,
      uiGroupNeedsProcessing: true,
      uiGroupName: 'Reading corner',
      // MobX turns the getter into a computed value, so it can't drift from the state: true for
      // 'loading', false for 'idle', 'success' and 'error'.
      get uiIsProcessing(): boolean {
        return this.deviceModuleConfigurationState.type === 'loading';
      },
      // Also runs on a retry. Attention is taken back first, so each attempt starts without it
      // until Wake is pressed.
      onPressStartConfiguration() {
        this.device.reach.uiHasAttention = false;
        this.deviceModuleConfigurationState = { type: 'loading' };
      },
      // SensorAndRemoteViewController hands this on as a bare function, so it needs `autoBind`
      // below to keep its `this`.
      onPressCancel() {
        this.deviceModuleConfigurationState = { type: 'idle' };
      },
    },
    {},
    { autoBind: true },
  );

const ModuleConfiguration = observer(function ModuleConfiguration() {
  // The initializer runs once per mount, so the remote survives redraws and a newly opened story
  // starts idle.
  const [remote] = useState(makeRemote);
  // The Leave button sits outside the phone's navigation and can't use its hook. The configuration
  // page puts its own `goBack` here; until that page has been drawn, Leave does nothing.
  const leave = useRef(() => {});
  // Kept in state so that both components keep their identity. If they were defined anew on each
  // render, React would unmount the open page whenever the remote's state changes, and its local
  // state would be lost.
  const [pages] = useState(() => {
    function Device() {
      const { navigate } = useRootNavigation();
      const configure = () => {
        // Starts before navigating, so the page finds 'loading' when it opens, not 'idle'.
        remote.onPressStartConfiguration();
        navigate('FatalErrorScreen');
      };
      return (
        <VStack flex alignItems="center" justifyContent="center">
          <Button variant="filled" onPress={configure}>
            Configure
          </Button>
        </VStack>
      );
    }
    function Configuration() {
      leave.current = useRootNavigation().goBack;
      return <SensorAndRemoteViewController deviceModule={remote as unknown as ModuleInConfiguration} />;
    }
    // ConfigurationScreenView navigates to 'DeviceScreen' when it closes, so a page of that name
    // has to exist here.
    return [
      { name: 'DeviceScreen', component: Device },
      { name: 'FatalErrorScreen', component: Configuration },
    ];
  });
  // Sets the result directly, whatever the state was before, so Answer and Fail also work on an
  // idle remote.
  const end = action((state: ModuleConfigurationState) => {
    remote.deviceModuleConfigurationState = state;
  });
  return (
    <StoryStores>
      <PhoneFrame>
        <IsolatedNavigation pages={pages} />
      </PhoneFrame>
      <HStack justifyContent="center">
        <Button onPress={() => leave.current()}>Leave</Button>
        <Button
          onPress={action(() => {
            remote.device.reach.uiHasAttention = true;
          })}
        >
          Wake
        </Button>
        <Button onPress={() => end({ type: 'success' })}>Answer</Button>
        <Button onPress={() => end({ type: 'error', cause: new Error('no answer') })}>Fail</Button>
      </HStack>
      <Typography align="center" testID="state">
        {remote.deviceModuleConfigurationState.type}
      </Typography>
    </StoryStores>
  );
});

/** A page of its own, since it guards how it is left. */
const onPhone = (component: ComponentType) => (
  <StoryStores>
    <PhoneFrame>
      <IsolatedNavigation pages={[{ name: 'DeviceScreen', component }]} />
    </PhoneFrame>
  </StoryStores>
);

const doNothing = () => {};

function ConfigurationSuccess() {
  const { t } = useTranslation();
  return (
    <ScreenSuccessView
      title={t(tk.device.remote.success_title)}
      subtitle={t(tk.device.remote.group_success_label)}
      onPressSuccess={doNothing}
      onBack={doNothing}
    />
  );
}

const ConfigurationError = () => <SwitchAndRemoteErrorScreenView onClose={doNothing} onRetry={doNothing} />;

export const switches: readonly StoryEntry[] = [
  { id: 'group-rows', title: 'Groups that are switched', group, render: () => <GroupRows /> },
  { id: 'wallSwitch.wallSwitchGestureList', title: 'What a button does', group, render: () => <Gestures /> },
  {
    id: 'screens.switchAndRemoteLoading',
    title: 'A remote learns what to do',
    group,
    render: () => <ModuleConfiguration />,
  },
  {
    id: 'wallSwitch.loadingSuccess',
    title: 'A switch has learnt what to do',
    group,
    // Gets the component, not an element, so that its hooks run inside the phone's navigation.
    render: () => onPhone(ConfigurationSuccess),
  },
  {
    id: 'wallSwitch.loadingError',
    title: 'A switch has not learnt what to do',
    group,
    render: () => onPhone(ConfigurationError),
  },
];
