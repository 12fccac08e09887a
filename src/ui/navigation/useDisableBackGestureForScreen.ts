import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** Keeps the flow that the page belongs to from being swiped away, from now on. */
export function useDisableBackGestureForScreen(): void {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      navigation.getParent()?.setOptions({ gestureEnabled: false });
    }, [navigation]),
  );
}
