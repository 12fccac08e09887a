/*
 * Shows buttons that each run one operation on a device, with the latest outcome below them. The
 * actions come from the modules under device, and all of them are pressed with one shared subject.
 * An action writes its outcome to the network store's debug message, from where this page reads it
 * again, so buttons and message are joined only by the store. Settings with sliders stand between
 * the plain buttons of the node section.
 */
import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, isIOS, Typography, useAnnouncement, useTheme, VStack } from '@/design-system';
import { titleTextStyle } from '@/ui/buttons/AsyncButton';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useActiveNetwork, useNetworkStore } from '@/ui/stores/storeHooks';
import { connectionActions } from './device/connectionActions';
import type { DebugAction, DebugSection, DebugSubject } from './device/DebugAction';
import { DebugButton, useDebugTitle } from './device/DebugButton';
import { modelActions } from './device/modelActions';
import { getNetworkTransmit, getRelay, resetNode, setUpActions } from './device/nodeActions';
import { sceneActions } from './device/sceneActions';
import { DebugConfigNetworkTransmitSet, DebugConfigRelaySet } from './device/TransmissionSettings';
import { timeActions } from './device/timeActions';
import { vendorActions } from './device/vendorActions';

const message = createViewStyle({ paddingHorizontal: 16, paddingVertical: 12 });

/** Single operations of a device, by hand. What came back last stands below them. */
export const DeviceDebugScreen = devicePage('DeviceDebugScreen', ({ device }) => {
  const { t } = useTranslation();
  const network = useActiveNetwork();
  const networkStore = useNetworkStore();
  // The subject can't be built without a network, so the page stays empty. The hooks above have to
  // run before this return, to keep their order the same in every render.
  if (!network) return null;
  const subject: DebugSubject = { device, network, networkStore };
  // The index will do as a key because the lists are constant and keep their order. The node
  // section calls this three times; each result is an array of its own, so equal indexes don't
  // clash.
  const buttons = (actions: readonly DebugAction[]) =>
    actions.map((action, index) => <DebugButton key={String(index)} action={action} subject={subject} />);
  // Called as a function, not rendered as a component. A component created in here would be a new
  // type in every render, and React would mount its buttons afresh and lose their state.
  const section = ({ title, actions }: DebugSection) => <Section title={title}>{buttons(actions)}</Section>;
  return (
    <Screen
      title={t(tk.device_settings.debug_device.title)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
    >
      <SnackbarViewContainer>
        <ScreenScrollView>
          {section(connectionActions)}
          <Section title={{ key: tk.internal.debug.node }}>
            {buttons(setUpActions)}
            <DebugConfigRelaySet subject={subject} />
            {buttons([getRelay])}
            <DebugConfigNetworkTransmitSet subject={subject} />
            {buttons([getNetworkTransmit, resetNode])}
          </Section>
          {section(modelActions)}
          {section(vendorActions)}
          {section(sceneActions)}
          {section(timeActions)}
        </ScreenScrollView>
      </SnackbarViewContainer>
      <DebugMessage text={networkStore.debug.debugMessage} />
    </Screen>
  );
});

function Section({ title, children }: { title: DebugSection['title']; children: ReactNode }) {
  const titleOf = useDebugTitle();
  return (
    <VStack spacing={8}>
      <Typography variant="titleMedium" role="heading" style={titleTextStyle}>
        {titleOf(title)}
      </Typography>
      {children}
    </VStack>
  );
}

function DebugMessage({ text }: { text: string }) {
  const { tokens } = useTheme();
  // Stands before the early return, as hooks must, and so is also called with the empty text that
  // shows no box.
  useAnnouncement(text);
  if (!text) return null;
  return (
    <VStack style={[message, { backgroundColor: tokens['md.custom.color.surface.elevation3'] }]}>
      <Typography variant="bodyMedium" selectable testID="debugMessage">
        {text}
      </Typography>
    </VStack>
  );
}
