/*
 * Builds two catalogue pages for dialogs. The first holds a table of dialog requests and makes a
 * button for each; a press hands the request to show from useDialogs, and callbacks inside the
 * request add words to a list printed below the buttons. The second keeps a boolean and mounts
 * DialogController itself while that boolean is true. The exported array wraps both pages as
 * entries whose render returns an element, so their hooks belong to the page component and not to
 * the caller of render.
 */
import { useState } from 'react';
import { Button } from '../../buttons/Button';
import { DialogAction } from '../../dialogs/DialogAction';
import { DialogActions } from '../../dialogs/DialogActions';
import { DialogController } from '../../dialogs/DialogController';
import type { DialogRequest } from '../../dialogs/DialogRequest';
import { useDialogs } from '../../dialogs/useDialogs';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * The sentence ends in a space so that its copies stay apart: 72 characters taken 42 times make
 * 3024.
 */
const longMessage = 'A network keeps its devices, rooms, scenes and schedules on this phone. '.repeat(42);

function Dialogs() {
  const { show } = useDialogs();
  const [answers, setAnswers] = useState<string[]>([]);
  // The updater form matters because a dialog calls back later, with a closure from the render in
  // which it was shown. Pressing Cancel in one dialog and Leave in the next gives "cancel leave".
  const answer = (text: string) => setAnswers((earlier) => [...earlier, text]);
  // Shared by four requests. Declared apart from them, style would widen to string without "as
  // const".
  const cancel = { text: 'Cancel', style: 'cancel', onPress: () => answer('cancel') } as const;
  // Shown from the More button of another request. Its OK has no onPress, so closing it adds no
  // answer.
  const explain: DialogRequest = { title: 'Ask the owner of the network', buttons: [{ text: 'OK' }] };
  // The keys serve as button labels and as React keys, and Object.entries keeps them in the order
  // written here.
  const requests: Record<string, DialogRequest> = {
    Question: {
      title: 'Leave this page?',
      message: 'Your changes are not saved yet.',
      buttons: [cancel, { text: 'Leave', onPress: () => answer('leave') }],
      options: { cancelable: true },
    },
    Warning: {
      icon: 'ui/error',
      title: 'Remove the device?',
      message: 'It forgets its room, its scenes and its schedules.',
      buttons: [cancel, { text: 'Remove', style: 'destructive', onPress: () => answer('remove') }],
    },
    'One after another': {
      title: 'Only for administrators',
      message: 'Do you want to know more?',
      buttons: [cancel, { text: 'More', onPress: () => show(explain) }],
    },
    'Long message': {
      title: 'About networks',
      message: longMessage,
      buttons: [cancel, { text: 'Agree', onPress: () => answer('agree') }],
    },
    'Long buttons': {
      title: 'Geräteeinstellungen',
      buttons: [{ text: 'Bewegungsmelder zurücksetzen' }, { text: 'Abbrechen und später fortsetzen' }],
    },
  };
  return (
    <VStack spacing={8} alignItems="flex-start">
      {Object.entries(requests).map(([label, request]) => (
        <Button key={label} variant="tonal" onPress={() => show(request)}>
          {label}
        </Button>
      ))}
      <Typography testID="answers" textColor="secondary">
        {answers.join(' ')}
      </Typography>
    </VStack>
  );
}

/**
 * Done and a press on the backdrop share close, which sets the state to false and so unmounts the
 * dialog.
 */
function OwnContent() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <VStack style={{ height: 420 }}>
      <Button variant="tonal" onPress={() => setOpen(true)}>
        Open
      </Button>
      {isOpen ? (
        <DialogController
          title="Share the network"
          containerStyle={{ padding: 16 }}
          onBackdropPress={close}
          actions={
            <DialogActions>
              <DialogAction onPress={close}>Done</DialogAction>
            </DialogActions>
          }
        >
          <Typography style={{ paddingHorizontal: 24 }}>
            Everyone who scans the code can control its devices.
          </Typography>
        </DialogController>
      ) : null}
    </VStack>
  );
}

export const dialogs: readonly StoryEntry[] = [
  { id: 'dialogs', title: 'Questions and warnings', group: 'Dialogs', render: () => <Dialogs /> },
  {
    id: 'dialog-content',
    title: 'Dialog with its own content',
    group: 'Dialogs',
    render: () => <OwnContent />,
  },
];
