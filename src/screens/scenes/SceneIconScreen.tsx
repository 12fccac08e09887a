import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { VStack } from '@/design-system';
import { SceneIconConstructor } from '@/ui/controls/SceneIconConstructor';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';

/** The symbol and the colour of a scene. */
export const SceneIconScreen = scenePage('SceneIconScreen', ({ scene }) => {
  const { t } = useTranslation();
  return (
    <ClosableScreen title={t(tk.common.symbol)}>
      <ScreenScrollView>
        <VStack padding={16}>
          <SceneIconConstructor
            icon={scene.draft.uiIcon}
            color={scene.draft.uiColor}
            onIconChange={scene.draft.onChangeIcon}
            onColorChange={scene.draft.onChangeColor}
          />
        </VStack>
      </ScreenScrollView>
    </ClosableScreen>
  );
});
