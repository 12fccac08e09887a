import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { VStack } from '@/design-system';
import { SceneIconConstructor } from '@/ui/controls/SceneIconConstructor';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useSceneSelection } from '@/ui/stores/storeHooks';

/** The symbol and the colour of a scene. */
export const SceneIconScreen = observer(function SceneIconScreen() {
  const { t } = useTranslation();
  const scene = useSceneSelection();
  if (!scene) return null;
  return (
    <ClosableScreen title={t(tk.common.symbol)}>
      <ScreenScrollView>
        <VStack padding={16}>
          <SceneIconConstructor
            icon={scene.uiIcon}
            color={scene.uiColor}
            onIconChange={scene.onChangeIcon}
            onColorChange={scene.onChangeColor}
          />
        </VStack>
      </ScreenScrollView>
    </ClosableScreen>
  );
});
