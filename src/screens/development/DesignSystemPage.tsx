/*
 * Shows the story catalogue over the full page with a floating button in the corner, and closes on
 * that button or on the back button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ButtonFab } from '@/design-system';
import { backButton } from '@/platform/backButton';
import { StoryCatalogue } from './StoryCatalogue';

/** The story catalogue, with a way back. */
export function DesignSystemPage({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The effect hands back what the registration returns as its clean-up, and runs again when the
  // callback changes, so that a back press doesn't call an outdated one.
  useEffect(
    () =>
      backButton.add(() => {
        onClose();
        return true;
      }),
    [onClose],
  );
  return (
    <View style={styles.page}>
      <StoryCatalogue />
      <View style={[styles.corner, { bottom }]}>
        <ButtonFab icon="ui/cancel" aria-label={t(tk.common.done)} onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  corner: { position: 'absolute', right: 0 },
});
