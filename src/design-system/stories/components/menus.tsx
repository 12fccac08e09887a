/*
 * Builds four catalogue pages for menus: bare items, a device menu, a field that opens a menu, and
 * overlays stacked on each other. MenuView gives its control a function that opens the menu, and
 * reports the chosen action in an event. The pages store that event's text in state or act on it.
 * The device menu leads on to a dialog and from there to a toast, so those pages use the dialog
 * and toast hooks as well.
 */
import { useState } from 'react';
import { Button } from '../../buttons/Button';
import { useDialogs } from '../../dialogs/useDialogs';
import { DropdownButton } from '../../menus/DropdownButton';
import { Menu } from '../../menus/Menu';
import { MenuItem } from '../../menus/MenuItem';
import { MenuView } from '../../menus/MenuView';
import { useToast } from '../../toasts/ToastProvider';
import { Typography } from '../../typography/Typography';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * The id is what choose compares against, so renaming 'remove' here would stop its question from
 * appearing. The attributes cover a disabled, a hidden and a destructive action.
 */
const actions = [
  { id: 'rename', title: 'Rename', image: 'pencil' },
  { id: 'update', title: 'Update firmware', withTrailingIndicator: true },
  { id: 'share', title: 'Share', attributes: { disabled: true } },
  { id: 'debug', title: 'Developer options', attributes: { hidden: true } },
  { id: 'remove', title: 'Remove', image: 'trash', attributes: { destructive: true } },
];

function DeviceMenu() {
  const [chosen, setChosen] = useState('');
  const { show } = useDialogs();
  const toast = useToast();
  // Records each choice first, so 'remove' is printed even if the question is then cancelled. The
  // toast waits for the second button of the dialog; Cancel has no handler and leaves no further
  // trace.
  const choose = (action: string) => {
    setChosen(action);
    if (action === 'remove') {
      show({
        title: 'Remove the device?',
        buttons: [{ text: 'Cancel' }, { text: 'Remove', onPress: () => toast.show('Device removed') }],
      });
    }
  };
  return (
    <VStack spacing={8} style={{ minHeight: 260 }}>
      <HStack justifyContent="space-between" alignItems="center">
        <Typography>Ceiling light</Typography>
        <MenuView
          actions={actions}
          onPressAction={({ nativeEvent }) => choose(nativeEvent.event)}
          control={(open) => (
            <Button variant="tonal" onPress={open}>
              Menu
            </Button>
          )}
        />
      </HStack>
      <Typography testID="chosen" textColor="secondary">
        {chosen}
      </Typography>
    </VStack>
  );
}

/** Everything that can lie above a page, at once. */
function AllOverlays() {
  const { show } = useDialogs();
  const toast = useToast();
  // Counts choices made in the menu, which shows whether its item still takes a press while the
  // other overlays are open.
  const [presses, setPresses] = useState(0);
  // Opens all three from one press, in the order their texts describe: the menu, then the dialog
  // above it, then the toast above the dialog.
  const open = (openMenu: () => void) => {
    openMenu();
    show({ title: 'Above the menu', buttons: [{ text: 'OK' }] });
    toast.show('Above the dialog', 5000);
  };
  return (
    <VStack spacing={8} alignItems="flex-start">
      <MenuView
        actions={[{ title: 'Below the dialog' }]}
        onPressAction={() => setPresses(presses + 1)}
        control={(openMenu) => (
          <Button variant="tonal" onPress={() => open(openMenu)}>
            Open
          </Button>
        )}
      />
      <Typography testID="menu-presses">{presses}</Typography>
    </VStack>
  );
}

const kinds = ['Ceiling light', 'Wall switch', 'Motion sensor'];

/**
 * The actions have a title and no id, and the event's text becomes the field's new value. The
 * field therefore relies on the title coming back from the menu, such as 'Wall switch'.
 */
function KindField() {
  // The exclamation mark tells the type checker that a first kind exists, which holds as long as
  // the list above is not empty.
  const [kind, setKind] = useState(kinds[0]!);
  return (
    <MenuView
      fullWidth
      actions={kinds.map((title) => ({ title }))}
      onPressAction={({ nativeEvent }) => setKind(nativeEvent.event)}
      control={(open) => <DropdownButton value={kind} onPress={open} />}
    />
  );
}

export const menus: readonly StoryEntry[] = [
  {
    id: 'menu-items',
    title: 'Menu items',
    group: 'Menus',
    // Renders Menu directly, without MenuView, so the items stand open on the page and need no
    // button to appear.
    render: () => (
      <Menu>
        <MenuItem leadingIcon="ui/edit">Rename</MenuItem>
        <MenuItem trailingIcon="ui/arrowRight">Move to another room</MenuItem>
        <MenuItem trailingText="2.4.1">Version</MenuItem>
        <MenuItem withTrailingIndicator>Update firmware</MenuItem>
        <MenuItem enabled={false} leadingIcon="ui/share">
          Share
        </MenuItem>
      </Menu>
    ),
  },
  { id: 'menu', title: 'A device’s menu', group: 'Menus', render: () => <DeviceMenu /> },
  { id: 'dropdown', title: 'Field with a menu', group: 'Menus', render: () => <KindField /> },
  { id: 'overlays', title: 'Menu, dialog and toast', group: 'Menus', render: () => <AllOverlays /> },
];
