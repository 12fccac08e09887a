/*
 * Shows the light presets in a row that scrolls sideways. The presets come from the scene store,
 * and each card passes its light to onPressPreset, so the owner decides where the light is
 * applied. Without a connection the cards remain visible but disabled.
 */
import { ScrollView } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, ListHeader, observerFC, VStack } from '@/design-system';
import type { PresetLight } from '@/network/presets/PresetLight';
import type { PresetScene } from '@/network/scenes/Scene';
import { useSceneIcon } from '@/ui/controls/useSceneIcon';
import { useSceneName } from '@/ui/controls/useSceneName';
import type { CardListItemProps } from '@/ui/lists/CardListItem';
import { SceneIcon, SceneListItem } from '@/ui/lists/SceneListItem';
import { useIsNetworkConnected, useSceneStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/**
 * The card props are optional extras: whatever the list adds, such as disabled, is passed through
 * to the row.
 */
interface LightPresetListItemProps extends Partial<CardListItemProps<PresetScene>> {
  preset: PresetScene;
  onPressPreset: (light: PresetLight) => void;
}

/**
 * Belongs to the scrolling content, not the frame, so the side padding moves along with the cards.
 */
const row = createViewStyle({ gap: 8, paddingHorizontal: 16 });

const LightPresetListItemViewController = observerFC<LightPresetListItemProps>(
  'LightPresetListItemVC',
  ({ preset, onPressPreset, ...rowProps }) => {
    // Both this hook and useSceneName in the markup below run for each card, which is why a card
    // is a component and not inline markup in the map. The extra row props are spread last, so
    // they win over the defaults set here, including onPress.
    const { icon, color } = useSceneIcon(preset);
    return (
      <SceneListItem
        data={preset}
        primary={useSceneName(preset)}
        leftDetail={<SceneIcon icon={icon} backgroundColor={color} />}
        withoutPadding
        testID={testIds.preset.light.listItem}
        onPress={() => onPressPreset(preset.light)}
        {...rowProps}
      />
    );
  },
);

/** The light presets of the network, side by side. */
export const LightPresetsViewController = observerFC<Pick<LightPresetListItemProps, 'onPressPreset'>>(
  'LightPresetsVC',
  ({ onPressPreset }) => {
    const { t } = useTranslation();
    // An unknown connection state disables the cards just like a lost connection.
    const isConnected = useIsNetworkConnected() ?? false;
    // Without a scene store the optional chain ends in undefined, which React renders as nothing:
    // the heading stays above an empty row.
    return (
      <VStack>
        <ListHeader>{t(tk.device.control.presets)}</ListHeader>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={row}
          testID={testIds.preset.light.container}
        >
          {useSceneStore()?.listPresetData.map((preset) => (
            <LightPresetListItemViewController
              key={preset.id}
              preset={preset}
              disabled={!isConnected}
              onPressPreset={onPressPreset}
            />
          ))}
        </ScrollView>
      </VStack>
    );
  },
);
