/*
 * Lays pressable, numbered areas over the picture of a switch. The face of the device yields a
 * list of places, and the position in that list is the button's index for every callback, its
 * label and its number. Flat faces show the outline as the border of the pressable area; curved
 * ones get it from an SVG drawn above all the buttons. Nothing is stored here: the caller decides
 * what is outlined, marked or left out.
 */
import Color from 'color';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, type IconKind, Touchable, useDrawnColors, useTheme } from '@/design-system';
import { tk } from '@/i18n/tk';
import { drawingColors } from '../pictures/drawingColors';
import { ILLUSTRATION_SIZE } from '../pictures/ILLUSTRATION_SIZE';
import { OverlayIndicatorIcon } from '../screen/OverlayIndicatorIcon';
import { curvedOutline } from './curvedOutline';
import { SwitchImage } from './SwitchImage';
import { type ButtonPlace, buttonPlaces, type PicturedSwitch, switchFace } from './switchFaces';

interface SwitchButtonsProps {
  switchDevice: PicturedSwitch;
  /** Whether the switch has a button there. */
  isThere?: (index: number) => boolean;
  /** Whether a button is outlined. */
  isActive: (index: number) => boolean;
  /** Whether a button has a dot beside its number. */
  isMarked?: (index: number) => boolean;
  /** Without it the buttons are only looked at. */
  onPress?: (index: number) => void;
  /** Outlined buttons are tinted, too: the others matter less. */
  isTinted?: boolean;
}

/** As strong as the lines of the picture, which it covers. */
const OUTLINE = 3;
const SEAM = 2.5;
const always = () => true;
/**
 * Read by button index, so the order of these texts matters and there must be at least one for
 * each place on a face.
 */
const names = Object.values(tk.device.remote.buttons_eco);

/** The picture of a switch with the numbers of its buttons, which can be pressed there. */
export function SwitchButtons({
  switchDevice,
  isThere = always,
  isActive,
  isMarked,
  onPress,
  isTinted = onPress !== undefined,
}: SwitchButtonsProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  const face = switchFace(switchDevice);
  const places = buttonPlaces(face);
  const primary = tokens['md.sys.color.primary'];
  // An alpha of 0.12 becomes 31 of 255, so the primary colour gets the ending 1F and the picture
  // shows through.
  const tint = isTinted ? Color(primary).alpha(0.12).hexa() : undefined;
  return (
    <View style={styles.picture}>
      <SwitchImage switchDevice={switchDevice} />
      {switchDevice.layout ? <Seams places={places} /> : null}
      {places.map((place, index) => {
        // A place without a button is skipped but keeps its index, so the numbers of the others
        // don't move: if index 1 is missing, index 2 still shows 3.
        const isOutlined = isActive(index);
        return isThere(index) ? (
          <Touchable
            key={index}
            role="radio"
            accessible={onPress !== undefined}
            enabled={onPress !== undefined}
            aria-disabled={false}
            aria-checked={isOutlined}
            aria-label={t(names[index]!)}
            onPress={() => onPress?.(index)}
            underlayColor={tokens['md.sys.color.on-surface']}
            activeOpacity={tokens['md.sys.state.pressed.state-layer-opacity']}
            {...(face.isCurved && { rippleColor: 'transparent', underlayColor: 'transparent' })}
            style={[
              styles.button,
              outlineAround(place, face.radius),
              { paddingTop: face.headroom },
              isOutlined && !face.isCurved && { borderColor: primary, backgroundColor: tint },
            ]}
          >
            <OverlayIndicatorIcon isIndicatorShown={isMarked?.(index) ?? false} style={styles.mark}>
              <CompatIcon
                kind={`ui/circled${index + 1}-filled` as IconKind}
                size={24}
                color={isOutlined ? primary : tokens['md.sys.color.on-surface-variant']}
              />
            </OverlayIndicatorIcon>
          </Touchable>
        ) : null;
      })}
      {face.isCurved ? (
        <Svg
          width={ILLUSTRATION_SIZE}
          height={ILLUSTRATION_SIZE}
          style={styles.outlines}
          pointerEvents="none"
        >
          {places.map((place, index) =>
            isActive(index) ? (
              <Path
                key={index}
                d={curvedOutline(place, face.radius)}
                stroke={primary}
                strokeWidth={OUTLINE}
                fill={tint}
              />
            ) : null,
          )}
        </Svg>
      ) : null}
    </View>
  );
}

/** The picture of a switch with a layout doesn't show which of its halves have two buttons. */
function Seams({ places }: { places: readonly ButtonPlace[] }) {
  const { line } = drawingColors(useTheme());
  // Only the lower edge of a place that has another below it gets a line, centred on that edge.
  // With `top` 0 and `height` 100 it runs from 98.75 to 101.25.
  return places.map(({ left, top, width, height, isLastRow }, index) =>
    isLastRow ? null : (
      <View
        key={index}
        style={[styles.seam, { left, width, top: top + height - SEAM / 2, backgroundColor: line }]}
      />
    ),
  );
}

/** Its middle lies on the line that the picture has there. */
function outlineAround({ left, top, width, height, ...edges }: ButtonPlace, radius: number): ViewStyle {
  // The border's outer edge lies half a line further out, so its radius grows by the same amount.
  // A radius of 10 gives 11.5 outside and 8.5 inside, which leaves 10 in the middle. Only the
  // corners of the whole switch are rounded, not those where buttons meet.
  const rounded = (isCorner: boolean) => (isCorner ? radius + OUTLINE / 2 : 0);
  // With `left` 20 and `width` 100 the box starts at 18.5 and is 103 wide, so the middles of its
  // borders lie at 20 and 120. Neighbours overlap by one line width and don't show a double line.
  return {
    left: left - OUTLINE / 2,
    top: top - OUTLINE / 2,
    width: width + OUTLINE,
    height: height + OUTLINE,
    borderTopLeftRadius: rounded(edges.isFirstRow && edges.isFirstColumn),
    borderTopRightRadius: rounded(edges.isFirstRow && edges.isLastColumn),
    borderBottomLeftRadius: rounded(edges.isLastRow && edges.isFirstColumn),
    borderBottomRightRadius: rounded(edges.isLastRow && edges.isLastColumn),
  };
}

/**
 * Buttons have a transparent border of full width from the start, so outlining one changes only
 * its colour and doesn't move the number inside.
 */
const styles = StyleSheet.create({
  picture: { width: ILLUSTRATION_SIZE, height: ILLUSTRATION_SIZE },
  button: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: OUTLINE,
    borderColor: 'transparent',
    overflow: 'hidden',
  },
  mark: { right: -8, top: -4, width: 8, height: 8 },
  seam: { position: 'absolute', height: SEAM },
  outlines: { position: 'absolute', left: 0, top: 0 },
});
