/*
 * Builds a card that acts as one large switch, with a slider below its content. A press on the
 * card and the inner Switch both report through onValueChange. The card does not store the value,
 * so it changes when the owner passes a new one. The slider gets no props and keeps its level to
 * itself.
 */
import type { ReactNode } from 'react';
import { CardPicture, type CardPictureProps } from '../cards/CardPicture';
import { CardTitle } from '../cards/CardTitle';
import { Elevation } from '../elevation/Elevation';
import { Switch } from '../switches/Switch';
import { useTheme } from '../theme/ThemeContext';
import { Touchable } from '../touchables/Touchable';
import { createImageStyle, createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { ControlCardSlider } from './ControlCardSlider';

export interface ControlCardProps extends Pick<CardPictureProps, 'source'> {
  title?: string;
  description?: string;
  detailIcon?: ReactNode;
  value?: boolean;
  /**
   * Without it the card has no press handler and shows no Switch, even if value is true.
   */
  onValueChange?: (value: boolean) => void;
}

/**
 * Stretched to the height of the row, with a fixed width.
 */
const square = createImageStyle({ alignSelf: 'stretch', width: 78, height: 'auto' });
/**
 * Clips on the inner Touchable, so that the shadow of the surrounding Elevation is not cut off.
 */
const clipped = createViewStyle({ borderRadius: 8, overflow: 'hidden' });

/** A card to switch something on and off and to drag its level. The switch shows while it is on. */
export function ControlCard({
  title,
  description,
  source,
  detailIcon,
  value = false,
  onValueChange,
}: ControlCardProps) {
  const { tokens } = useTheme();
  const background = { backgroundColor: tokens['md.sys.color.background'] };
  // A press reports the opposite of the current value: with value true, the owner is told false.
  return (
    <Elevation elevation={3} style={[{ borderRadius: 8 }, background]}>
      <Touchable
        role="switch"
        aria-checked={value}
        onPress={onValueChange && (() => onValueChange(!value))}
        style={[clipped, background]}
      >
        <HStack alignItems="center">
          <CardPicture source={source} style={square} />
          <CardTitle title={title} text={description} flex padding={16} />
          {detailIcon ? <HStack paddingHorizontal={8}>{detailIcon}</HStack> : null}
          {value && onValueChange ? (
            <HStack padding={13}>
              <Switch value={value} onValueChange={onValueChange} />
            </HStack>
          ) : null}
        </HStack>
        <ControlCardSlider />
      </Touchable>
    </Elevation>
  );
}
ControlCard.displayName = 'ControlCard';
