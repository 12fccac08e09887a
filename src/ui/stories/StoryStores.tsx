import { type ReactNode, useEffect, useState } from 'react';
import type { Stores } from '@/app/stores';
import type { Env } from '@/core/environment/Env';
import { StoreContext } from '../stores/StoreContext';
import type { ExampleDevice } from './doubles/exampleNetwork';
import { type StoresMock, storesMock } from './doubles/storesMock';

type StoryStoresProps = {
  /** What the network has. They do what they are told. */
  devices?: readonly ExampleDevice[];
  env?: Partial<Env>;
  children: ReactNode;
} & { [store in keyof Stores]?: object };

/** The app's stores with a demo network of their own. Other stores may stand in for some of them. */
export function StoryStores({ devices, env, children, ...others }: StoryStoresProps) {
  const [stores, setStores] = useState<StoresMock>();
  const [preparation] = useState(() => storesMock(devices, env));
  useEffect(() => {
    preparation.then(setStores);
    return () => void preparation.then(({ networkStore }) => networkStore.networkActive?.dispose());
  }, [preparation]);
  if (!stores) return null;
  return <StoreContext value={{ ...stores, ...others } as unknown as Stores}>{children}</StoreContext>;
}
