import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Resting } from '@/design-system';

interface CoveredPageProps {
  isCovered: boolean;
  children: ReactNode;
}

/** Stacks tell whether the page comes or goes. Tabs tell only the page that comes, and add nothing. */
type Transition = { data: { closing: boolean } | undefined };

type Navigation = NavigationProp<
  ParamListBase,
  string,
  undefined,
  never,
  object,
  { transitionStart: Transition; transitionEnd: Transition }
>;

/**
 * Phones freeze covered pages by themselves, all but the next one below: a finger that swipes back shows it. That one
 * rests from when it has gone until it begins to come back. Under a sheet, which lets some of it be seen, it never goes.
 */
export function CoveredPage({ isCovered, children }: CoveredPageProps) {
  const navigation = useNavigation<Navigation>();
  const [isGone, setGone] = useState(false);
  useEffect(
    () => navigation.addListener('transitionEnd', ({ data }) => setGone(data?.closing === true)),
    [navigation],
  );
  useEffect(
    () => navigation.addListener('transitionStart', ({ data }) => data?.closing || setGone(false)),
    [navigation],
  );
  return <Resting isResting={isCovered && isGone}>{children}</Resting>;
}
