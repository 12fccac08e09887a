/*
 * Shows a picture, two texts and a switch in a flat row, where a press on the card does the same
 * as the switch. The value stays with the owner: both ways only report the wanted value through
 * `onValueChange`.
 */
import { Switch } from '../switches/Switch';
import { useTheme } from '../theme/ThemeContext';
import { createImageStyle, createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { CardContainer } from './CardContainer';
import { CardPicture, type CardPictureProps } from './CardPicture';
import { CardTitle } from './CardTitle';

export interface CardTestGroupProps extends Pick<CardPictureProps, 'source'> {
  title?: string;
  description?: string;
  value?: boolean;
  /** Without it, the card shows no switch. */
  onValueChange?: (value: boolean) => void;
}

/**
 * Equals the side of the square picture, so the picture fills the card from top to bottom.
 */
const height = createViewStyle({ height: 64 });
const square = createImageStyle({ width: 64, height: 64 });

/** A group to switch on and off. */
export function CardTestGroup({
  title,
  description,
  source,
  value = false,
  onValueChange,
}: CardTestGroupProps) {
  const { spacing } = useTheme();
  // Without `onValueChange` the card gets no press handler either. With it, a press reports the
  // opposite of the current `value`, so a card that is on reports false.
  return (
    <CardContainer
      elevation={3}
      touchElevation={3}
      style={height}
      onPress={onValueChange && (() => onValueChange(!value))}
    >
      <HStack alignItems="center" justifyContent="center">
        <CardPicture source={source} style={square} />
        <CardTitle title={title} text={description} flex paddingHorizontal={spacing(2)} />
        {onValueChange ? (
          <HStack paddingRight={spacing(2)}>
            <Switch value={value} onValueChange={onValueChange} />
          </HStack>
        ) : null}
      </HStack>
    </CardContainer>
  );
}
CardTestGroup.displayName = 'CardTestGroup';
