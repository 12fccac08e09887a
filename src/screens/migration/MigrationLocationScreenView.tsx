import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { illustrations } from '@/ui/pictures/illustrations';
import { ImagePlaceholderWithSubtitle } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';

interface MigrationLocationScreenViewProps {
  roomName: string;
  onPressConfirm: () => void;
}

/** Sends people to the room first: its devices are out of reach from elsewhere. */
export function MigrationLocationScreenView({ roomName, onPressConfirm }: MigrationLocationScreenViewProps) {
  const { t } = useTranslation();
  const { title, room, subtitle, confirm } = tk.migration.location;
  return (
    <Screen
      title={t(title)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      ScreenFooterComponent={
        <BottomButton
          justifyContent="center"
          testID={testIds.migration.location.confirm}
          onPress={onPressConfirm}
        >
          {t(confirm)}
        </BottomButton>
      }
    >
      <ScreenScrollView>
        <ImagePlaceholderWithSubtitle
          illustration={illustrations.location.pin}
          title={t(room, { roomName })}
          subtitle={t(subtitle)}
        />
      </ScreenScrollView>
    </Screen>
  );
}
