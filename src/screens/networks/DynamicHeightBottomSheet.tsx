import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, type BottomSheetProps } from '@/design-system';

interface DynamicHeightBottomSheetProps extends Omit<BottomSheetProps, 'children'> {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet as high as what it holds, which scrolls where the window is lower. */
export function DynamicHeightBottomSheet({
  children,
  containerStyle,
  ...sheetProps
}: DynamicHeightBottomSheetProps) {
  const { left, right, bottom } = useSafeAreaInsets();
  return (
    <BottomSheet withBackdrop enableDynamicSizing isCovered={!useIsFocused()} {...sheetProps}>
      <BottomSheetScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[
          { minHeight: 260, paddingLeft: left, paddingRight: right, paddingBottom: bottom },
          containerStyle,
        ]}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
