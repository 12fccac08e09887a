import omit from 'lodash/omit';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { layoutFields } from './pickStyle';

const marginFields = [
  'margin',
  'marginHorizontal',
  'marginVertical',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginStart',
  'marginEnd',
] as const;
// Without "overflow": a frame that clips would cut off its own shadow.
const frameFields = [
  ...layoutFields.filter((field) => field !== 'overflow'),
  ...marginFields,
  'alignSelf',
  'flexGrow',
  'flexShrink',
  'zIndex',
] as const;
const offsetFields = ['left', 'right', 'top', 'bottom', 'start', 'end'] as const;
const sizeFields = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'] as const;

export interface LayerStyle {
  /** Places and sizes the outermost layer. */
  frame: ViewStyle;
  /** Comes after the whole style on a layer within: it fills the frame and is not placed a second time. */
  fill: ViewStyle;
}

/** Shares a style among the nested layers of one control, such as a touch area, a shadow and a clipped box. */
export function layerStyle(style: StyleProp<ViewStyle>): LayerStyle {
  const flat = StyleSheet.flatten(style) ?? {};
  const given = <Field extends keyof ViewStyle>(fields: readonly Field[]) =>
    fields.filter((field) => flat[field] !== undefined);
  return {
    frame: Object.fromEntries(given(frameFields).map((field) => [field, flat[field]])),
    fill: {
      ...Object.fromEntries([...given(marginFields), ...given(offsetFields)].map((field) => [field, 0])),
      ...Object.fromEntries(
        given(sizeFields)
          .filter((field) => String(flat[field]).endsWith('%'))
          .map((field) => [field, '100%']),
      ),
      position: 'relative',
      alignSelf: 'stretch',
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 'auto',
    },
  };
}

/** For a layer within the one that the margins are for. */
export const withoutMargins = (style: StyleProp<ViewStyle>): ViewStyle =>
  omit(StyleSheet.flatten(style), marginFields);

export const useLayerStyle = (style: StyleProp<ViewStyle>): LayerStyle =>
  useMemo(() => layerStyle(style), [style]);
