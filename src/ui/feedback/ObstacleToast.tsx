import { observerFC } from '@/design-system';
import { ToastSystemRequirementsViewController } from './ToastSystemRequirementsViewController';
import { useObstacle } from './useObstacle';

/** For work on devices of the open network. Whoever looks for new ones needs the radio in a demo network, too. */
export const ObstacleToast = observerFC('ObstacleToast', () =>
  useObstacle() ? <ToastSystemRequirementsViewController /> : null,
);
