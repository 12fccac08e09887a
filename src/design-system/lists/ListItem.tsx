/*
 * Builds a pressable row from a leading detail, texts and a trailing detail. The press target is
 * worked out once and handed to both `Touchable` and `RowFace`: with `buttonAt` set, the outer
 * touchable stops being an accessibility element and the face takes that part. The text of
 * `primary` goes to `ControlName`, which wraps the row and `bottomDetail` alike. `lineClass`
 * decides the minimum height and the vertical alignment.
 */
import type { ReactNode } from 'react';
import { ControlName } from '../accessibility/controlAccessibility';
import { textOf } from '../accessibility/textOf';
import { ProgressIndicator } from '../progress/ProgressIndicator';
import { useDrawnColors } from '../theme/drawnColors';
import { Touchable, type TouchableProps } from '../touchables/Touchable';
import { withoutMargins } from '../utilities/layerStyle';
import { HStack, VStack } from '../utilities/Stack';
import { ListItemText } from './ListItemText';
import { type LineClass, lineClass } from './lineClass';
import { RowFace } from './RowFace';
import type { RowProps } from './RowProps';

export interface ListItemProps<Data = unknown>
  extends Omit<TouchableProps, 'children' | 'onPress'>,
    RowProps<Data> {
  /** Stands under the row; a press on it is no press on the row. */
  bottomDetail?: ReactNode;
}

/**
 * These are minimum heights, so a text that wraps further can still make its row grow.
 */
const minHeights: Readonly<Record<LineClass, number>> = { one: 56, two: 72, three: 88 };

/** The row that settings, options and devices are listed in. */
export function ListItem<Data = unknown>({
  primary,
  secondary,
  primaryProps,
  secondaryProps,
  leftDetail,
  rightDetail,
  bottomDetail,
  buttonAt,
  loading = false,
  onPress,
  data,
  enabled = true,
  disabled = false,
  style,
  ...touchableProps
}: ListItemProps<Data>) {
  const tokens = useDrawnColors();
  // A `secondary` of "text" without `numberOfLines` gives 'two': 72 high and centred. With
  // `numberOfLines` 2 it gives 'three': 88 high, with the contents aligned to the top.
  const lines = lineClass(secondary, secondaryProps?.numberOfLines);
  // Without `onPress` the handler stays undefined, yet a row that has just `onLongPress` is still
  // enabled. `data` is optional, hence the cast: a row without it calls its handler with
  // undefined.
  const target = {
    // A row that does nothing shows no press either.
    enabled: enabled && !disabled && Boolean(onPress ?? touchableProps.onLongPress),
    onPress: onPress && (() => onPress(data as Data)),
  };
  return (
    <ControlName value={textOf(primary)}>
      <VStack>
        <Touchable
          {...target}
          accessible={buttonAt ? false : undefined}
          underlayColor={tokens['md.sys.color.on-surface']}
          activeOpacity={tokens['md.sys.state.pressed.state-layer-opacity']}
          style={style}
          {...touchableProps}
        >
          <HStack
            spacing={16}
            paddingVertical={8}
            paddingLeft={16}
            paddingRight={24}
            alignItems={lines === 'three' ? 'flex-start' : 'center'}
            style={[{ minHeight: minHeights[lines] }, withoutMargins(style)]}
          >
            {leftDetail}
            <RowFace
              {...target}
              role={touchableProps.role}
              aria-checked={touchableProps['aria-checked']}
              buttonAt={buttonAt}
              spacing={16}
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
                loading || rightDetail ? (
                  <HStack spacing={8} alignItems="center">
                    {loading ? (
                      <ProgressIndicator size="small" color={tokens['md.sys.color.primary']} />
                    ) : null}
                    {rightDetail}
                  </HStack>
                ) : null
              }
            />
          </HStack>
        </Touchable>
        {bottomDetail}
      </VStack>
    </ControlName>
  );
}
ListItem.displayName = 'MaterialListItem';
