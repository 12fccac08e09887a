export { BottomSheetView } from '@gorhom/bottom-sheet';
export { BottomSheet, type BottomSheetControls, type BottomSheetProps } from './BottomSheet';
