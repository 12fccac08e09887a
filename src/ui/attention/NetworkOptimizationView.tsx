/*
 * Draws a banner that offers to optimise the network, with a title, a hint, a filled button that
 * accepts and a cross that dismisses. It holds no state: both presses go straight to the caller,
 * and the banner stays on the page until the caller stops rendering it.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, HStack, IconButton, Typography, useTheme, VStack } from '@/design-system';

interface NetworkOptimizationViewProps {
  onPressOptimizeNetwork: () => void;
  /**
   * The cross shows no words, so its label for screen readers comes from the general alert texts.
   */
  onPressHideOptimizationBanner: () => void;
}

export function NetworkOptimizationView({
  onPressOptimizeNetwork,
  onPressHideOptimizationBanner,
}: NetworkOptimizationViewProps) {
  const { t } = useTranslation();
  const { tokens, spacing } = useTheme();
  return (
    <VStack
      padding={spacing(2)}
      spacing={spacing(2)}
      style={{ backgroundColor: tokens['md.sys.color.surface'] }}
    >
      <HStack spacing={spacing(2)}>
        <VStack flex>
          <Typography>{t(tk.network_optimization.title)}</Typography>
          <Typography variant="labelMedium">{t(tk.network_optimization.hint)}</Typography>
        </VStack>
        <IconButton
          icon="ui/cancel"
          aria-label={t(tk.alert.dismiss)}
          onPress={onPressHideOptimizationBanner}
        />
      </HStack>
      <Button variant="filled" onPress={onPressOptimizeNetwork}>
        {t(tk.network_optimization.button)}
      </Button>
    </VStack>
  );
}
