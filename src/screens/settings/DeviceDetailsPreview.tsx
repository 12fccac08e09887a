/*
 * Shows sample rows for the device details setting, built from fixed data and not from real
 * devices. They use the same card, button and label function as given to real rows, so isExtended
 * changes their text and colour alone.
 */
import { GENERIC_LIGHTS } from '@/catalogue/genericType';
import { useTranslation } from '@/core/translation/translations';
import { useTheme, VStack } from '@/design-system';
import { ListItemDeviceButton } from '@/ui/device-icons/ListItemDeviceButton';
import { CARD_TILE_STYLE } from '@/ui/layout/rowLayout';
import { CardListItem } from '@/ui/lists/CardListItem';
import { deviceStateLabel } from '@/ui/lists/deviceStateLabel';

/**
 * The type serves as the React key, so each sample needs its own. Only the second has a colour,
 * which tints its button in the extended look; the first keeps the default in both.
 */
const lights = [
  { name: 'Tunable White', type: GENERIC_LIGHTS.tunable, isCtl: true },
  { name: 'RGB light', type: GENERIC_LIGHTS.color, isCtl: false, color: '#B53030' },
];
/**
 * Both samples share this state. The lightness is a quarter of 65535, which is 16383.75.
 */
const state = { isDeviceOn: true, lightness: 0.25 * 65535, temperature: 2400 };

/** Two lights as the lists of devices show them. */
export function DeviceDetailsPreview({ isExtended }: { isExtended: boolean }) {
  const { t } = useTranslation();
  const { tokens, spacing } = useTheme();
  return (
    <VStack
      spacing={spacing(1)}
      paddingVertical={spacing(2)}
      style={{
        margin: spacing(2),
        borderRadius: tokens['md.sys.shape.corner.large'],
        backgroundColor: tokens['md.custom.color.surface.elevation2'],
      }}
    >
      {lights.map(({ name, type, isCtl, color }) => (
        <CardListItem
          key={type}
          primary={name}
          secondary={deviceStateLabel({ type, isCtl, isLightness: true }, state, isExtended, t)}
          leftDetail={
            <ListItemDeviceButton
              deviceType={type}
              style={CARD_TILE_STYLE}
              activeBackgroundColor={isExtended ? color : undefined}
            />
          }
          onPress={null}
        />
      ))}
    </VStack>
  );
}
