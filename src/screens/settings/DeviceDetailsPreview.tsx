import { GENERIC_LIGHTS } from '@/catalogue/genericType';
import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import { useTheme, VStack } from '@/design-system';
import { tk } from '@/i18n/tk';
import { ListItemDeviceButton } from '@/ui/device-icons/ListItemDeviceButton';
import { CardListItem } from '@/ui/lists/CardListItem';

const lights = [
  { name: 'Tunable White', type: GENERIC_LIGHTS.tunable, details: ['2.4 K'] },
  { name: 'RGB light', type: GENERIC_LIGHTS.color, details: [], color: '#B53030' },
];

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
      {lights.map(({ name, type, details, color }) => (
        <CardListItem
          key={type}
          primary={name}
          secondary={[
            t(tk.device_settings.controls.on),
            percentText(0.25, t),
            ...(isExtended ? details : []),
          ].join(' • ')}
          leftDetail={
            <ListItemDeviceButton deviceType={type} activeBackgroundColor={isExtended ? color : undefined} />
          }
          onPress={null}
        />
      ))}
    </VStack>
  );
}
