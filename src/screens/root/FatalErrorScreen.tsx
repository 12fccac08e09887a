import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';

/** Where pages go that cannot do their work at all. */
export function FatalErrorScreen() {
  const { popToTop } = useRootNavigation();
  return <ErrorFatalScreenView onCloseScreen={() => popToTop()} />;
}
