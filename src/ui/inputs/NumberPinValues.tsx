/*
 * Shows a PIN in plain digits in a row of boxes, with an error line below when asked. It takes no
 * input itself: the text comes in as a prop.
 */
import { StyleSheet, type ViewProps } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, HStack, Typography, useDrawnColors, useTheme, VStack } from '@/design-system';

interface NumberPinValuesProps extends ViewProps {
  pin?: string;
  errorActive?: boolean;
}

/**
 * Fixes the number of boxes and serves as their keys. A pin of '12' fills two boxes and leaves two
 * empty; characters after the fourth are not shown.
 */
const places = [0, 1, 2, 3] as const;

/** The digits of a PIN, each in its box. */
export function NumberPinValues({ pin = '', errorActive = false, ...viewProps }: NumberPinValuesProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  const color = useDrawnColors()['md.sys.color.primary'];
  return (
    <VStack spacing={16} {...viewProps}>
      <HStack justifyContent="center">
        {places.map((place) => (
          <VStack
            key={place}
            alignItems="center"
            justifyContent="center"
            style={[
              styles.box,
              {
                backgroundColor: tokens['md.custom.color.surface.elevation3'],
                borderColor: errorActive ? color : 'transparent',
              },
            ]}
          >
            <Typography variant="titleMedium">{[...pin][place] ?? ''}</Typography>
          </VStack>
        ))}
      </HStack>
      {errorActive ? (
        <HStack justifyContent="center" alignItems="center" spacing={8}>
          <CompatIcon kind="ui/refresh" color={color} />
          <Typography style={{ color }}>{t(tk.admin.settings.pin.entry.error)}</Typography>
        </HStack>
      ) : null}
    </VStack>
  );
}

/**
 * With its margins a box takes 47 + 2 × 8 = 63 across, so four need 252. The border lies inside
 * the 47 and stays there, transparent, when there is no error.
 */
const styles = StyleSheet.create({
  box: { width: 47, height: 64, marginHorizontal: 8, borderWidth: 2, borderRadius: 8 },
});
