/*
 * Shows a running process as a list of steps and switches to a success screen once it is done.
 * What the process reports and what `useObstacle` reports are merged into one `problem`, which
 * decides the picture, the texts, the close button and the footer. The same flag decides what
 * leaving means: wait, or cancel and go. As an observer the view redraws when observable state
 * that it reads changes. It never starts the process, but it does cancel it.
 */
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode } from 'react';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  createViewStyle,
  IndeterminateProgressBar,
  isAndroid,
  NewsTitle,
  Typography,
  useDrawnColors,
  VStack,
  withinParent,
} from '@/design-system';
import type { Process } from '@/devices/tasks/Process';
import type { TaskUiState } from '@/devices/tasks/TaskUiState';
import { ObstacleToast } from '../feedback/ObstacleToast';
import { useObstacle } from '../feedback/useObstacle';
import { useDisableBackGestureForScreen } from '../navigation/useDisableBackGestureForScreen';
import { useLeaveGuard } from '../navigation/useLeaveGuard';
import { ImagePlaceholderContainer } from '../pictures/ImagePlaceholder';
import { illustrations } from '../pictures/illustrations';
import { YieldingIllustration } from '../pictures/YieldingIllustration';
import { ScreenSuccessView } from '../results/ScreenSuccessView';
import { BottomButton } from '../screen/BottomButton';
import { Screen, type ScreenProps } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { usePreventInterruptProcessDialog } from '../screen/usePreventInterruptProcessDialog';
import { phoneFullTexts } from '../screen/useSave';
import { ProcessTaskListItem } from './ProcessTaskListItem';

export interface ProcessScreenViewProps<Context> extends Omit<ScreenProps, 'children'> {
  /** Made and started by the page. */
  process: Process<Context>;
  /**
   * Text of the default row, unused when `renderTask` is given. Without it the row shows
   * `String(uiContext)`, which for a plain object reads "[object Object]", so such contexts need a
   * function here.
   */
  taskDescription?: (task: TaskUiState<Context>) => string;
  /** Draws a row of its own for each step. */
  renderTask?: (task: TaskUiState<Context>) => ReactNode;
  /**
   * The last resort: an obstacle, a full phone and a full device each bring texts of their own,
   * which go before these two.
   */
  problemTitle: string;
  problemInfo: string;
  successTitle: string;
  successInfo: string;
  /**
   * Also runs when somebody goes back from the success screen, so it has to lead away from the
   * page in both cases.
   */
  onPressSuccess: () => void;
  onPressRetryLater: () => void;
  /** What the close button and the back key do when there is a problem; they go back unless told otherwise. */
  onPressBack?: () => void;
  /** With it, who leaves while all goes well is asked to wait; without it, that cancels the process. */
  preventNavigatingBackTitle?: string;
  /**
   * Has an effect only together with the title, since the question is asked only when there is
   * one.
   */
  preventNavigatingBackInfo?: string;
}

const problemTexts = createViewStyle({ alignItems: 'center', gap: 8, maxWidth: '80%' });

/** A process, from its first step over its problems to its success. */
export const ProcessScreenView = observer(function ProcessScreenView<Context>({
  process,
  taskDescription = ({ uiContext }) => String(uiContext),
  renderTask,
  problemTitle,
  problemInfo,
  successTitle,
  successInfo,
  onPressSuccess,
  onPressRetryLater,
  onPressBack,
  preventNavigatingBackTitle,
  preventNavigatingBackInfo = '',
  ...screenProps
}: ProcessScreenViewProps<Context>) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  const { done, tasks } = process;
  const obstacle = useObstacle();
  // An obstacle counts only while the process isn't done, so one that turns up after the last step
  // doesn't spoil a success.
  const problem = process.problem || (!done && obstacle !== undefined);
  // The first match wins. With an obstacle and a full phone at once, the obstacle is named, and
  // the full phone shows up when the obstacle has gone.
  const [title, info] = obstacle
    ? [obstacle.title, obstacle.info]
    : process.isPhoneFull
      ? [t(phoneFullTexts.title), t(phoneFullTexts.description)]
      : process.isDeviceFull
        ? [t(tk.scene.management.device.limit), t(tk.device_settings.settings.limits.help)]
        : [problemTitle, problemInfo];
  // Hooks have to run on every render, so this one is called without a title too. The guard below
  // then never calls `askToWait`.
  const askToWait = usePreventInterruptProcessDialog(
    preventNavigatingBackTitle ?? '',
    preventNavigatingBackInfo,
    done || Boolean(problem),
  );
  useDisableBackGestureForScreen();
  // Once the process is done there is no handler, so leaving the success screen neither asks nor
  // cancels.
  useLeaveGuard(
    done
      ? undefined
      : (leave, isGoingBack) => {
          // Returns without calling `leave` or `cancel`, so the steps go on behind the question.
          // With a problem there is nothing worth waiting for, and leaving cancels even if a title
          // was given.
          if (preventNavigatingBackTitle && !problem) return askToWait();
          // Cancels before leaving, so that no step is still being worked on for a page that has
          // gone. `onPressBack` is handed on only when going back; other ways of leaving keep
          // their own target.
          process.cancel();
          // The pages below may still be making what is there by now.
          leave(isGoingBack ? onPressBack : undefined);
        },
  );

  // Has to stay below all hooks: React needs the same hooks in the same order on every render, and
  // this return would skip those after it.
  if (done) {
    return (
      <ScreenSuccessView
        onPressSuccess={onPressSuccess}
        onBack={onPressSuccess}
        title={successTitle}
        subtitle={successInfo}
      />
    );
  }
  // `screenProps` come last, so a page can replace the back button, the footer or the overlay set
  // here. The default rows get functions instead of values, which leaves reading the state to the
  // row. When `process.retries` is 1, a finished step with 0 retries disappears, while one that
  // failed once stays.
  return (
    <Screen
      backButton={problem ? 'close' : 'none'}
      onPressBackButton={onPressBack}
      ScreenFooterComponent={
        problem && (
          <BottomButton justifyContent="center" onPress={onPressRetryLater}>
            {t(tk.common.retry_later)}
          </BottomButton>
        )
      }
      ScreenOverlayContent={<ObstacleToast />}
      {...screenProps}
    >
      <ScreenScrollView>
        {isAndroid ? <IndeterminateProgressBar /> : null}
        <ImagePlaceholderContainer>
          <YieldingIllustration source={problem ? illustrations.problem : illustrations.process} />
          {problem ? (
            <Animated.View entering={FadeInDown} style={problemTexts}>
              <NewsTitle title={title} info={info} style={{ color: tokens['md.sys.color.error'] }} />
              <Typography
                align="center"
                preventWrapSingleWord
                style={{ color: tokens['md.sys.color.on-background'] }}
              >
                {info}
              </Typography>
            </Animated.View>
          ) : null}
          <VStack spacing={8} style={withinParent}>
            {tasks.map((task, index) => (
              <Fragment key={String(index)}>
                {renderTask ? (
                  renderTask(task)
                ) : (
                  <ProcessTaskListItem
                    task={taskDescription(task)}
                    state={() => task.state}
                    retryCount={() => task.retries}
                    collapseDoneRetryCount={() => process.retries}
                  />
                )}
              </Fragment>
            ))}
          </VStack>
        </ImagePlaceholderContainer>
      </ScreenScrollView>
    </Screen>
  );
});
