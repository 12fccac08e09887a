/*
 * Puts a button on a story's stage that opens the children in a modal, instead of showing them on
 * the stage itself.
 */
import { Modal } from 'react-native';
import { Button } from '../buttons/Button';
import { useTheme } from '../theme/ThemeContext';
import { VStack } from '../utilities/Stack';
import { useToggle } from '../utilities/useToggle';
import { Story, type StoryProps } from './Story';

/** A story whose content slides in over the whole screen. */
export function StoryModal({ children, ...storyProps }: StoryProps) {
  const { tokens, spacing } = useTheme();
  // One toggle serves both buttons and onRequestClose, which the Android back button triggers.
  // Without the latter, that button could not close the modal.
  const [isOpen, toggle] = useToggle();
  return (
    <Story {...storyProps}>
      <Button onPress={toggle}>Open Modal</Button>
      <Modal animationType="slide" visible={isOpen} onRequestClose={toggle}>
        <VStack flex padding={spacing(2)} style={{ backgroundColor: tokens['md.sys.color.background'] }}>
          <VStack flex>{children}</VStack>
          <Button onPress={toggle}>Close Modal</Button>
        </VStack>
      </Modal>
    </Story>
  );
}
StoryModal.displayName = 'StoryModal';
