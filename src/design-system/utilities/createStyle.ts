import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** Each registers a fixed style once, when the module that declares it loads. */
export const createViewStyle = (style: ViewStyle): ViewStyle => StyleSheet.create({ style }).style;
export const createTextStyle = (style: TextStyle): TextStyle => StyleSheet.create({ style }).style;
export const createImageStyle = (style: ImageStyle): ImageStyle => StyleSheet.create({ style }).style;
