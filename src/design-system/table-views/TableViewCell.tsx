/*
 * Builds a table row from a touchable surface with the left detail and a stretched part beside it,
 * which holds the texts, the right detail and the dividing line. Its place in the group, from the
 * props or from `CellPlaceContext`, decides on round corners and the line. The press behaviour is
 * gathered once in `target` and given to both the surface and `RowFace`. With `buttonAt`, the
 * surface itself stops being an accessible element.
 */
import { useContext } from 'react';
import { ControlName } from '../accessibility/controlAccessibility';
import { textOf } from '../accessibility/textOf';
import { ListItemText } from '../lists/ListItemText';
import { type LineClass, lineClass } from '../lists/lineClass';
import { RowFace } from '../lists/RowFace';
import type { RowProps } from '../lists/RowProps';
import { ProgressIndicator } from '../progress/ProgressIndicator';
import type { StateElevations } from '../surfaces/stateElevations';
import { TouchableSurface, type TouchableSurfaceProps } from '../surfaces/TouchableSurface';
import { useDrawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { CellPlaceContext } from './CellPlaceContext';
import { TableViewSelectedIcon } from './TableViewIcon';

/**
 * The surface's own `onPress` is left out because the one of a row is called with the cell's
 * `data`.
 */
export interface TableViewCellProps<Data = unknown>
  extends Omit<TouchableSurfaceProps, 'children' | 'onPress'>,
    RowProps<Data> {
  /** Shows a check mark when true. Give it to each cell of a choice, and to no other. */
  selected?: boolean;
  /** The container knows, unless told otherwise. */
  isFirst?: boolean;
  /** The container knows, unless told otherwise. */
  isLast?: boolean;
}

/**
 * The least heights by the lines of text, which follow from `secondary` and its `numberOfLines`.
 * Taller content still makes the cell grow.
 */
const minHeights: Readonly<Record<LineClass, number>> = { one: 44, two: 57, three: 80 };
const CORNER = 10;

const row = createViewStyle({ flexDirection: 'row', alignItems: 'center', paddingLeft: 16 });
/**
 * The row centres its children. Without the stretch, the part with the texts would be only as high
 * as they are, and its bottom border would float above the cell's lower edge.
 */
const fullHeight = createViewStyle({ alignSelf: 'stretch' });

/** A pressed cell shows by its tint. */
const elevations: StateElevations = { 0: 0, 1: 0, 2: 1, 3: 0, 4: 1, 5: 0 };

/** A cell of a grouped table in the manner of iOS. */
export function TableViewCell<Data = unknown>({
  primary,
  secondary,
  primaryProps,
  secondaryProps,
  leftDetail,
  rightDetail,
  buttonAt,
  loading = false,
  selected,
  isFirst,
  isLast,
  onPress,
  data,
  enabled = true,
  disabled = false,
  style,
  ...surfaceProps
}: TableViewCellProps<Data>) {
  const { dark } = useTheme();
  const tokens = useDrawnColors();
  // Outside a container both flags are false: the cell then has square corners and a dividing
  // line.
  const place = useContext(CellPlaceContext);
  const isAtEnd = isLast ?? place.isLast;
  // An explicit false wins over the container, as `??` passes on only for null and undefined. A
  // cell that is alone in its group is first and last, so all four corners get 10 and the line is
  // gone.
  const top = (isFirst ?? place.isFirst) ? CORNER : 0;
  const bottom = isAtEnd ? CORNER : 0;
  // `selected` has three cases: undefined gives the cell no role, false makes it an unchecked
  // radio button and true a checked one. A cell with only `onLongPress` counts as enabled too. On
  // the surface, props left in `surfaceProps` are spread after these and win.
  const target = {
    // A cell that does nothing shows no press either.
    enabled: enabled && !disabled && Boolean(onPress ?? surfaceProps.onLongPress),
    onPress: onPress && (() => onPress(data as Data)),
    role: selected === undefined ? undefined : ('radio' as const),
    'aria-checked': selected,
  };
  return (
    <ControlName value={textOf(primary)}>
      <TouchableSurface
        {...target}
        accessible={buttonAt ? false : undefined}
        backgroundColor={tokens[dark ? 'md.custom.color.surface.elevation2' : 'md.ref.palette.neutral100']}
        stateColor={tokens['md.sys.color.on-surface-variant']}
        underlayColor="transparent"
        stateElevations={elevations}
        disableShadow
        style={[
          row,
          {
            minHeight: minHeights[lineClass(secondary, secondaryProps?.numberOfLines)],
            borderTopLeftRadius: top,
            borderTopRightRadius: top,
            borderBottomLeftRadius: bottom,
            borderBottomRightRadius: bottom,
          },
          style,
        ]}
        {...surfaceProps}
      >
        {leftDetail}
        <HStack
          flex
          spacing={8}
          alignItems="center"
          paddingRight={16}
          paddingVertical={5}
          style={[
            fullHeight,
            {
              borderBottomWidth: isAtEnd ? 0 : 1,
              borderBottomColor: tokens['md.sys.color.outline-variant'],
              marginLeft: leftDetail ? 16 : 0,
            },
          ]}
        >
          <RowFace
            {...target}
            buttonAt={buttonAt}
            spacing={8}
            texts={
              <ListItemText
                primary={primary}
                secondary={secondary}
                primaryProps={primaryProps}
                secondaryProps={secondaryProps}
                disabled={disabled}
              />
            }
            detail={
              <>
                {loading ? <ProgressIndicator size="small" color={tokens['md.sys.color.primary']} /> : null}
                {rightDetail}
                {selected ? <TableViewSelectedIcon /> : null}
              </>
            }
          />
        </HStack>
      </TouchableSurface>
    </ControlName>
  );
}
TableViewCell.displayName = 'TableViewCell';
