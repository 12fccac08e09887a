import { useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useCallback, useId, useInsertionEffect, useLayoutEffect, useRef } from 'react';

type Leave = (way?: () => void) => void;

/**
 * Asked for each way out of the page: back key and button, gesture, and whatever else would remove it. It may
 * - refuse, by not calling `leave`,
 * - ask, and call `leave()` later,
 * - go elsewhere: `leave(() => navigation.dispatch(...))`.
 *
 * `isGoingBack` tells that the way out leads to the page below.
 */
export type LeaveGuard = (leave: Leave, isGoingBack: boolean) => void;

/**
 * Watches over a page that must not just be left. Without a guard everybody may leave. The function that it
 * returns is for the page's own exits, which nobody guards.
 */
export function useLeaveGuard(guard: LeaveGuard | undefined): Leave {
  const id = useId();
  const navigation = useNavigation();
  const { key } = useRoute();
  const { setPreventRemove } = usePreventRemoveContext();
  const isGuarded = guard !== undefined;
  const latestGuard = useRef(guard);
  const isLeaving = useRef(false);

  // Phones ask this before a gesture begins.
  useInsertionEffect(() => {
    latestGuard.current = guard;
  });
  useInsertionEffect(() => {
    setPreventRemove(id, key, isGuarded);
    return () => setPreventRemove(id, key, false);
  }, [setPreventRemove, id, key, isGuarded]);

  const leave = useCallback(
    (way: () => void = navigation.goBack) => {
      isLeaving.current = true;
      try {
        way();
      } finally {
        isLeaving.current = false;
      }
    },
    [navigation],
  );

  // Before the page is drawn: whoever sees it can leave it.
  useLayoutEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!latestGuard.current || isLeaving.current) return;
        event.preventDefault();
        const { action } = event.data;
        const isGoingBack = action.type === 'GO_BACK' || action.type === 'POP';
        latestGuard.current((way = () => navigation.dispatch(action)) => leave(way), isGoingBack);
      }),
    [navigation, leave],
  );
  return leave;
}
