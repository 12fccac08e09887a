/*
 * Offers to reset a port plan, as a text button on iOS and as an app bar icon elsewhere. Being an
 * observer, it follows canReset as the plan changes.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton, Button, isIOS, observerFC } from '@/design-system';
import type { PortPlan } from '@/devices/box/PortPlan';
import { testIds } from '../testIds';

interface ResetButtonProps {
  plan?: PortPlan | null;
}

/** Unplugs everything. */
export const DeviceConfigResetButtonViewController = observerFC<ResetButtonProps>(
  'DeviceConfigResetButtonVC',
  ({ plan }) => {
    const { t } = useTranslation();
    if (!plan) return null;
    // Shared by both variants. onPressReset is passed on detached from its plan, so it must not
    // depend on `this`.
    const props = {
      disabled: !plan.canReset,
      onPress: plan.onPressReset,
      testID: testIds.device.config.reset,
    };
    return isIOS ? (
      <Button variant="text" icon="ui/restart" {...props}>
        {t(tk.common.reset)}
      </Button>
    ) : (
      <AppBarIconButton icon="ui/restartAlt" aria-label={t(tk.common.reset)} {...props} />
    );
  },
);
