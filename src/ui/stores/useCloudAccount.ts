import { useStores } from './StoreContext';

interface CloudAccount {
  isLoggedIn: boolean;
  isAlexaLinked: boolean;
}

const noAccount: CloudAccount = { isLoggedIn: false, isAlexaLinked: false };

/** The user's account in the cloud. An app without a cloud store has none. */
export const useCloudAccount = (): CloudAccount =>
  (useStores() as { cloudStore?: CloudAccount }).cloudStore ?? noAccount;
