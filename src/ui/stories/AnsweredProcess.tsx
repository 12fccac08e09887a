/*
 * Lets a viewer play through a Process by deciding with two buttons whether each device answers. A
 * running task puts a callback into a queue, and a press takes out the oldest and settles its
 * promise. The start page creates a process, runs it and opens the page that shows it. Both pages
 * and the buttons share the process through a module variable.
 */
import { Effect } from 'effect';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Button, HStack, PhoneFrame, Typography, VStack } from '@/design-system';
import { Process } from '@/devices/tasks/Process';
import { IsolatedNavigation } from '../navigation/IsolatedNavigation';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { ProcessScreenView } from '../process/ProcessScreenView';
import { StoryStores } from './StoryStores';

/** Three devices, each of which waits for a press to say whether it answers. */
class AnsweredProcess {
  /**
   * Questions still open, oldest first.
   */
  private answers: ((doesAnswer: boolean) => void)[] = [];

  /**
   * tryPromise is lazy: a question joins the queue when its task runs, not when the process is
   * built, and running a task again asks anew.
   */
  readonly process = new Process(
    ['Lamp', 'Spot', 'Strip'].map((uiContext) => ({
      uiContext,
      task: Effect.tryPromise(() => this.askWhether()),
    })),
  );

  /**
   * Removing the callback first means one answer per question. With an empty queue, a press does
   * nothing.
   */
  answer = (doesAnswer: boolean) => this.answers.shift()?.(doesAnswer);

  get outcome(): string {
    // Done is checked before canceled and wins if both hold.
    if (this.process.done) return 'All devices were added';
    return this.process.canceled ? 'The process was cancelled' : 'The process waits';
  }

  private askWhether(): Promise<void> {
    // A rejection makes the task's Effect fail, which is how the process learns that a device
    // didn't answer.
    return new Promise((resolve, reject) => {
      this.answers.push((doesAnswer) => (doesAnswer ? resolve() : reject(new Error('no answer'))));
    });
  }
}

/**
 * Plain variables, so replacing them renders nothing by itself. The answer buttons read current
 * when pressed and thus reach the latest process.
 */
let current = new AnsweredProcess();
let asksToWait = true;

const Start = observer(function Start() {
  const { navigate } = useRootNavigation();
  const [outcome, setOutcome] = useState('');
  // Both variables are set before navigating, since the next page reads them as it renders. The
  // process isn't awaited: it can't finish before the viewer has answered.
  const start = (asks: boolean) => {
    current = new AnsweredProcess();
    asksToWait = asks;
    void current.process.process();
    navigate('FatalErrorScreen');
    // The word itself is never shown; being non-empty, it makes the page draw current.outcome.
    setOutcome('started');
  };
  return (
    <VStack flex alignItems="center" justifyContent="center" spacing={16}>
      {outcome ? <Typography>{current.outcome}</Typography> : null}
      <Button variant="filled" onPress={() => start(true)}>
        Ask before leaving
      </Button>
      <Button variant="outlined" onPress={() => start(false)}>
        Cancel on leaving
      </Button>
    </VStack>
  );
});

function Running() {
  const { goBack } = useRootNavigation();
  // The title is undefined after the second start button, and that is the one difference between
  // the two variants.
  return (
    <ProcessScreenView
      title="Creating group"
      process={current.process}
      taskDescription={({ uiContext }) => `Adding ${uiContext}`}
      problemTitle="No connection!"
      problemInfo="Make sure that the devices have power."
      successTitle="Group created"
      successInfo="All devices belong to the group now."
      preventNavigatingBackTitle={asksToWait ? 'Please wait...' : undefined}
      preventNavigatingBackInfo="The devices are being added to the group."
      onPressSuccess={goBack}
      onPressRetryLater={goBack}
      headerRight={<Button onPress={goBack}>Leave</Button>}
    />
  );
}

/**
 * The page names are mapped to the story's own components, so navigating to FatalErrorScreen opens
 * Running. The answer buttons stand outside the frame and stay in reach on both pages.
 */
export const AnsweredProcessStory = () => (
  <VStack spacing={8}>
    <HStack justifyContent="center">
      <Button onPress={() => current.answer(true)}>It answers</Button>
      <Button onPress={() => current.answer(false)}>It fails</Button>
    </HStack>
    <PhoneFrame>
      <StoryStores>
        <IsolatedNavigation
          pages={[
            { name: 'GroupNamingScreen', component: Start },
            { name: 'FatalErrorScreen', component: Running },
          ]}
        />
      </StoryStores>
    </PhoneFrame>
  </VStack>
);
