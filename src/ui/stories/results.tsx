/*
 * Builds the stories about long work and its outcomes. The group and scene stories run a real
 * Process over twenty simulated devices: the component creates it once, starts it on mount,
 * cancels it on unmount and hands it to ProcessScreenView, which presents it. The other stories
 * show fixed states, such as progress at one step, a success or a fatal error, apart from the
 * answered process, which comes from its own module. Pages that navigate are mounted in an
 * IsolatedNavigation.
 */
import { Effect } from 'effect';
import { useEffect, useState } from 'react';
import { PhoneFrame, type StoryEntry } from '@/design-system';
import { Process } from '@/devices/tasks/Process';
import { IsolatedNavigation } from '../navigation/IsolatedNavigation';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { ProcessScreenView } from '../process/ProcessScreenView';
import { ScreenProgressView } from '../process/ScreenProgressView';
import { DeviceConnectionProgress } from '../progress/DeviceConnectionProgress';
import { SuccessPlaceholder } from '../results/ImagePlaceholderWithSubtitle';
import { ErrorFatalScreenView } from '../results/ScreenErrorView';
import { AnsweredProcessStory } from './AnsweredProcess';
import { StoryStores } from './StoryStores';

/**
 * The same text as the group in pages.tsx, so the entries of both lists carry one group name;
 * renaming it in one place only would split them.
 */
const group = 'Pages';

const steps = [
  'Initializing devices',
  'Binding devices to the network',
  'Setup sensor for device control',
] as const;

/**
 * The delay is drawn when the task is built, between 200 and 1000 ms, so repeated runs of one
 * device wait equally long; a draw of 0.5 gives 600 ms. The answer is drawn inside Effect.suspend,
 * which runs its function anew on each execution. Without suspend the outcome would be fixed at
 * creation, and a retry could never end differently.
 */
const unreliable = (number: number) => ({
  uiContext: `Device ${number}`,
  task: Effect.sleep(200 + Math.round(800 * Math.random())).pipe(
    Effect.andThen(Effect.suspend(() => (Math.random() > 0.8 ? Effect.void : Effect.fail('no answer')))),
  ),
});

/** Works on twenty devices, on most of them at the second or third attempt. */
const UnreliableProcess = ({ what }: { what: 'group' | 'scene' }) => {
  const { goBack } = useRootNavigation();
  // The initializer keeps one process for the life of the page. Building it in the body would make
  // a new one on each render, and the effect below would cancel the old one and start over.
  const [process] = useState(
    () => new Process(Array.from({ length: 20 }, (_, number) => unreliable(number))),
  );
  // Starts the work once the page is mounted, and cancels it when the page goes away, so that no
  // attempts continue behind a closed page. The returned promise is deliberately not awaited, as
  // an effect can't wait for it.
  useEffect(() => {
    void process.process();
    return () => process.cancel();
  }, [process]);
  // The uiContext of a task comes back here for its description: the first task reads 'Adding
  // Device 0 to the group', the last 'Adding Device 19 to the group'. Success and retrying later
  // both just go back.
  return (
    <ProcessScreenView
      title={`Creating ${what}`}
      process={process}
      taskDescription={({ uiContext }) => `Adding ${uiContext} to the ${what}`}
      problemTitle="No connection!"
      problemInfo="Some devices don’t answer. Make sure that they have power and are near you."
      successTitle={`The ${what} is ready`}
      successInfo={`All devices belong to the ${what} now.`}
      preventNavigatingBackTitle="Please wait..."
      preventNavigatingBackInfo={`The devices are being added to the ${what}.`}
      onPressSuccess={goBack}
      onPressRetryLater={goBack}
    />
  );
};

/**
 * Wrapped at module level because a page is registered as a component, with no place for the prop.
 * An inline component in render would be a new type each time, so React would remount it and
 * restart the process.
 */
const NewGroup = () => <UnreliableProcess what="group" />;
const NewScene = () => <UnreliableProcess what="scene" />;

/**
 * Index 1 is the second of the steps, 'Binding devices to the network'. Nothing advances it, so
 * the page stays at this point.
 */
const Progress = () => (
  <ScreenProgressView
    title="Adding a sensor"
    needsDevices={false}
    ProgressComponent={<DeviceConnectionProgress tasks={steps} activeTaskIndex={1} />}
  />
);

/** What long work shows, and how it ends. */
export const results: readonly StoryEntry[] = [
  {
    id: 'screens.groupLoading',
    title: 'A new group, with devices that don’t answer',
    group,
    render: () => (
      <PhoneFrame>
        <StoryStores>
          <IsolatedNavigation pages={[{ name: 'GroupCreationLoadingScreen', component: NewGroup }]} />
        </StoryStores>
      </PhoneFrame>
    ),
  },
  {
    id: 'screens.sceneLoading',
    title: 'A new scene, with devices that don’t answer',
    group,
    render: () => (
      <PhoneFrame>
        <StoryStores>
          <IsolatedNavigation pages={[{ name: 'SceneLoadingScreen', component: NewScene }]} />
        </StoryStores>
      </PhoneFrame>
    ),
  },
  {
    id: 'screens.processScreen',
    title: 'Process whose devices answer when told to',
    group,
    isNew: true,
    headerShown: false,
    // Rendered without a PhoneFrame or stores here, unlike the two process stories above; the
    // entry also turns its header off.
    render: () => <AnsweredProcessStory />,
  },
  {
    id: 'screens.deviceConnectionProgress',
    title: 'Progress, step by step',
    group,
    render: () => (
      <PhoneFrame>
        <IsolatedNavigation pages={[{ name: 'ProvisioningScreen', component: Progress }]} />
      </PhoneFrame>
    ),
  },
  {
    id: 'screens.deviceConfigSuccess',
    title: 'Success',
    group,
    // The placeholder is shown on its own, without a frame or navigation.
    render: () => (
      <SuccessPlaceholder
        title="Device configured"
        subtitle="Your device is ready and belongs to the network now."
      />
    ),
  },
  {
    id: 'fatal-error',
    title: 'Page that lacks what it should show',
    group,
    render: () => (
      <PhoneFrame>
        <IsolatedNavigation pages={[{ name: 'FatalErrorScreen', component: ErrorFatalScreenView }]} />
      </PhoneFrame>
    ),
  },
];
