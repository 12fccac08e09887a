import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  CompatIcon,
  createImageStyle,
  createViewStyle,
  HStack,
  type IconKind,
  shrinking,
  Typography,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { Image } from '@/ui/pictures/Image';
import { illustrations } from '@/ui/pictures/illustrations';

const { features, title } = tk.migration.info;

const news: readonly (readonly [IconKind, TextKey])[] = [
  ['ui/circled1', features.look],
  ['ui/circled2', features.cloud],
  ['ui/circled3', features.scheduling],
  ['ui/circled4', features.scenes],
];

const pictures = [
  illustrations.empty.favorites,
  illustrations.devicecloud,
  illustrations.empty.schedule,
  illustrations.empty.scenes,
];

const grid = createViewStyle({ width: 230, flexWrap: 'wrap' });
const tile = createImageStyle({ width: 115, height: 115 });

/** What a network of the former app gains. */
export function MigrationInfoView() {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <VStack flex justifyContent="center">
      <VStack alignItems="center" spacing={spacing(2)} padding={spacing(2)}>
        <Typography variant="titleMedium" role="heading" align="center" preventWrapSingleWord>
          {t(title)}
        </Typography>
        <HStack style={grid}>
          {pictures.map((picture) => (
            <Image key={picture.drawing} source={picture} style={tile} />
          ))}
        </HStack>
        <VStack spacing={spacing(1)}>
          {news.map(([icon, text]) => (
            <FeatureItem key={icon} icon={icon} text={t(text)} />
          ))}
        </VStack>
      </VStack>
    </VStack>
  );
}

function FeatureItem({ icon, text }: { icon: IconKind; text: string }) {
  const { spacing } = useTheme();
  const color = useDrawnColors()['md.sys.color.on-surface-variant'];
  return (
    <HStack alignItems="center" spacing={spacing(1)}>
      <CompatIcon kind={icon} color={color} />
      <Typography style={shrinking}>{text}</Typography>
    </HStack>
  );
}
