import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext } from 'react';
import { StoreContext } from '../stores/StoreContext';
import { LatePage } from './LatePage';
import { LatePageView } from './LatePageView';
import { isForEverybody } from './pagesForEverybody';

const lockedPage = new LatePage(async () => (await import('../admin/LockedPage')).LockedPage);

/** Whatever leads to a page, a link or a button that forgot to ask: a locked app wants the PIN first. */
export const PageLock = observer(function PageLock({
  page,
  children,
}: {
  page: string;
  children: ReactNode;
}) {
  const stores = useContext(StoreContext);
  const isLocked = stores ? !stores.networkStore.adminStore.isAdminUser : false;
  return isLocked && !isForEverybody(page) ? <LatePageView page={lockedPage} /> : children;
});
