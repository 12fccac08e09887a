import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationEventMap } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useState } from 'react';
import { Resting } from '@/design-system';

interface CoveredPageProps {
  isCovered: boolean;
  children: ReactNode;
}

type StackNavigation = NavigationProp<
  ParamListBase,
  string,
  undefined,
  never,
  object,
  NativeStackNavigationEventMap
>;

/**
 * Phones freeze covered pages by themselves, all but the next one below: a finger that swipes back shows it. That one
 * rests from when it has gone until it begins to come back. Under a sheet, which lets some of it be seen, it never goes.
 */
export function CoveredPage({ isCovered, children }: CoveredPageProps) {
  const navigation = useNavigation<StackNavigation>();
  const [isGone, setGone] = useState(false);
  useEffect(() => navigation.addListener('transitionEnd', ({ data }) => setGone(data.closing)), [navigation]);
  useEffect(
    () => navigation.addListener('transitionStart', ({ data }) => data.closing || setGone(false)),
    [navigation],
  );
  return <Resting isResting={isCovered && isGone}>{children}</Resting>;
}
