/*
 * Draws the bottom button that leads a module to the choice of a target. The two rules about the
 * button itself are taken out of the props, and the rest go on untouched to the function from
 * useChooseTarget. A press calls it directly, or through the migration check if isGuarded is set.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { BottomButton } from '@/ui/screen/BottomButton';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { type TargetOffers, useChooseTarget } from './useChooseTarget';

export interface ConnectRules extends TargetOffers {
  /** Waits until the devices of a former app have been updated. */
  isGuarded?: boolean;
  worksOffline?: boolean;
}

interface ConnectFooterProps extends ConnectRules {
  module: DeviceModule | undefined;
}

/** The way to something to control, for what controls nothing yet. */
export const ConnectFooter = observerFC<ConnectFooterProps>(
  'ConnectFooter',
  ({ module, isGuarded = false, worksOffline = false, ...offers }) => {
    const { t } = useTranslation();
    // An unknown connection state counts as offline, so the button is disabled then too, unless
    // worksOffline is set.
    const isConnected = useIsNetworkConnected() ?? false;
    const chooseTarget = useChooseTarget(module);
    const connect = () => chooseTarget(offers);
    // Built even if isGuarded is false, because a hook may not be called conditionally; which of
    // the two runs is decided at the press.
    const connectUnlessMigrating = useMigrationCheck(connect);
    return (
      <BottomButton
        justifyContent="center"
        disabled={!isConnected && !worksOffline}
        onPress={() => (isGuarded ? connectUnlessMigrating() : connect())}
        testID={testIds.device.remote.next}
      >
        {t(tk.common.connect)}
      </BottomButton>
    );
  },
);
