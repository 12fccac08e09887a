/*
 * Draws a settings row for one gesture, with its icon, its name and what it does. Two flags shape
 * it: `inactive` mutes the colours, while `disabled` also fades the row, removes the chevron and
 * turns off the press. A preset adds a scene button before the chevron.
 */
import { View } from 'react-native';
import { type IconKind, observerFC, useDrawnColors } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { SceneButtonViewController, sceneButtonInCell } from '../controls/SceneButtonViewController';
import { CardListItemIcon } from '../lists/CardListItemIcon';
import { SectionCell, SectionChevron } from '../lists/settingsSections';

interface WallSwitchGestureListItemViewProps {
  name: string;
  description: string;
  icon: IconKind;
  /** The gesture does nothing. */
  inactive: boolean;
  /**
   * When left out, it counts as false and the row can be pressed.
   */
  disabled?: boolean;
  onPress: () => void;
  /** The scene that the gesture shows, to try it. */
  preset?: { scene: Scene; group: Group };
}

/** What one gesture on a button does. */
export const WallSwitchGestureListItemView = observerFC<WallSwitchGestureListItemViewProps>(
  'WallSwitchGestureListItemView',
  ({ name, description, icon, inactive, disabled = false, onPress, preset }) => {
    const tokens = useDrawnColors();
    // A gesture that does nothing looks muted but can still be pressed, so that an action can be
    // chosen for it: with `inactive` true and `disabled` false the text is grey, yet the opacity
    // stays 1 and the chevron remains.
    const isQuiet = inactive || disabled;
    return (
      <View style={{ opacity: disabled ? tokens['md.custom.disabled.content.opacity'] : 1 }}>
        <SectionCell
          primary={name}
          secondary={description}
          secondaryProps={{
            numberOfLines: 1,
            style: { color: tokens[isQuiet ? 'md.sys.color.on-surface-variant' : 'md.sys.color.primary'] },
          }}
          leftDetail={<CardListItemIcon kind={icon} inactive={isQuiet} />}
          rightDetail={
            <>
              {preset ? <SceneButtonViewController {...preset} {...sceneButtonInCell} /> : null}
              {disabled ? null : <SectionChevron />}
            </>
          }
          buttonAt={preset && 'end'}
          onPress={onPress}
          enabled={!disabled}
        />
      </View>
    );
  },
);
