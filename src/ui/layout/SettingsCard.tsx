import { type StackProps, selectAndroidOrIOS, useTheme, VStack } from '@/design-system';

/** Holds the settings of a sheet: on iPhones they lie on a card. */
export function SettingsCard({ style, ...columnProps }: StackProps) {
  const { tokens, spacing, dark } = useTheme();
  const card = selectAndroidOrIOS(undefined, {
    backgroundColor: tokens[dark ? 'md.custom.color.surface.elevation3' : 'md.ref.palette.neutral100'],
    marginHorizontal: spacing(2),
    borderRadius: 10,
  });
  return <VStack spacing={spacing(1)} style={[card, style]} {...columnProps} />;
}
