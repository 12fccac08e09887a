/*
 * Fills the general IconConstructor with the symbols to choose from and a preview of the present
 * choice, and hands both change callbacks straight on. It keeps no state: a new symbol or colour
 * shows only once the owner passes it back in as a prop.
 */
import { View } from 'react-native';
import { createViewStyle, type IconKind, withDefaultProps } from '@/design-system';
import { IconConstructor } from '../color/IconConstructor';
import { symbols } from '../color/symbols';
import { useCustomTokens } from '../color/useCustomTokens';
import { SceneIcon } from '../lists/SceneListItem';
import { CircleIcon } from '../settings-header/CircleIcon';

interface SceneIconConstructorProps {
  icon?: IconKind;
  color?: string;
  onIconChange: (icon: IconKind) => void;
  onColorChange: (color: string) => void;
}

const room = createViewStyle({ marginVertical: 24 });

/** Where a scene gets its symbol and its colour. */
export function SceneIconConstructor({ icon = 'ui/sunset', color, ...changes }: SceneIconConstructorProps) {
  const custom = useCustomTokens();
  // Stands in for a missing colour on screen only. It isn't reported through onColorChange here.
  const shownColor = color ?? custom['md.custom.color.red'];
  return (
    <IconConstructor
      icon={icon}
      icons={symbols}
      color={shownColor}
      iconPreview={
        // Around the icon, since a style of its own would take its shape.
        <View style={room}>
          <SceneIcon icon={icon} backgroundColor={shownColor} />
        </View>
      }
      {...changes}
    />
  );
}

export const PresetIcon = withDefaultProps(CircleIcon, { size: 40 });
// A component returned by a call isn't named after its constant, so the name for React's developer
// tools is set by hand.
PresetIcon.displayName = 'PresetIcon';
