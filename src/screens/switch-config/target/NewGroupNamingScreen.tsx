import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system/utilities/observerFC';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../../selection/GroupNameViewController';
import type { TargetFlow } from './TargetFlow';

/** Names the group of the devices that a module acts on. */
export const NewGroupNamingScreen = observerFC<{ flow: TargetFlow }>(
  'NewGroupNamingScreen',
  ({ flow: { confirmText, connectNewGroup } }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const group = useGroupSelection();
    const [isStoring, setStoring] = useState(false);
    if (!group) return null;
    const connect = async () => {
      setStoring(true);
      await connectNewGroup(group);
      setStoring(false);
    };
    return (
      <GroupNameViewController
        title={t(tk.common.name)}
        onPressIcon={() => navigate('GroupIconScreen')}
        confirm={{
          ...confirmText,
          testID: testIds.header.next,
          ...(isStoring && { disabled: true }),
          onPress: () => void connect(),
        }}
      />
    );
  },
);
