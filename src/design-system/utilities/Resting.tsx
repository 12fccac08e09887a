import { computed, observable, runInAction, untracked } from 'mobx';
import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo, useState } from 'react';

interface RestingProps {
  /** Whether the views lie out of sight. */
  isResting: boolean;
  children: ReactNode;
}

/** Whether a view lies out of sight; observable. */
export const RestContext = createContext<{ get(): boolean }>({ get: () => false });

/** Views that keep what they show while nobody sees them, and follow again once they are back. */
export function Resting({ isResting, children }: RestingProps) {
  const outer = useContext(RestContext);
  const [own] = useState(() => observable.box(isResting));
  const rest = useMemo(() => computed(() => own.get() || outer.get()), [own, outer]);
  useLayoutEffect(() => runInAction(() => own.set(isResting)), [own, isResting]);
  return <RestContext value={rest}>{children}</RestContext>;
}

/**
 * Out of sight, a change is drawn once, and the next ones wait for the view to be back. A view that hasn't changed
 * meanwhile never asks whether it rests, so it isn't drawn anew when its page goes or comes.
 */
export const drawUnlessResting = <Drawn,>(rest: { get(): boolean }, draw: () => Drawn): Drawn =>
  untracked(() => rest.get()) && rest.get() ? untracked(draw) : draw();
