import { isIOS } from '@/design-system';
import { GatewayTitledIllustration } from '@/ui/pictures/GatewayIllustration';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';

interface GatewayStepViewProps {
  title: string;
  info: string;
  button: string;
  testID: string;
  onPress: () => void;
}

/** The gateway could go on, but its owner has to want it. */
export const GatewayStepView = ({ title, info, button, testID, onPress }: GatewayStepViewProps) => (
  <Screen
    title={title}
    modal={isIOS}
    ScreenFooterComponent={
      <BottomButton justifyContent="flex-end" testID={testID} onPress={onPress}>
        {button}
      </BottomButton>
    }
  >
    <ScreenScrollView>
      <GatewayTitledIllustration state="disconnected" title={info} />
    </ScreenScrollView>
  </Screen>
);
