/*
 * Shows the icon and name of a group above a translated explanation, with two footer buttons that
 * hand the decision back to the caller. It keeps no state and changes no group itself.
 * NewGroupDevicesScreen draws it in place of its device list for as long as it holds a matching
 * group, and supplies both callbacks.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, observerFC, Typography, useTheme, VStack } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { BottomButtonsContainer } from '@/ui/screen/footerButtons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { LARGE_FOOTER_HEIGHT } from '@/ui/screen/screenLayout';
import { GroupIcon } from '../../groups/GroupIcon';

interface ExistingGroupScreenViewProps {
  /**
   * Only these two fields are read, so a caller needs no complete Group.
   */
  group: Pick<Group, 'iconType' | 'uiNameLabel'>;
  /**
   * NewGroupDevicesScreen goes on to naming its draft here, so a second group with the same
   * devices can come about.
   */
  onPressCreate: () => void;
  /**
   * NewGroupDevicesScreen connects the module to the matching group by its id here, and the draft
   * is left unused.
   */
  onPressConnectExisting: () => void;
}

/** The chosen devices form a group already: it can be taken, or made once more. */
export const ExistingGroupScreenView = observerFC<ExistingGroupScreenViewProps>(
  'ExistingGroupScreenView',
  ({ group, onPressCreate, onPressConnectExisting }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { title, description, create, connect } = tk.group.existing;
    return (
      <Screen
        title={t(title)}
        variant="center-aligned"
        modal={isIOS}
        bottomContainerHeight={LARGE_FOOTER_HEIGHT}
        ScreenFooterComponent={
          <BottomButtonsContainer>
            <Button variant="text" onPress={onPressCreate}>
              {t(create)}
            </Button>
            <Button variant="filled" onPress={onPressConnectExisting}>
              {t(connect)}
            </Button>
          </BottomButtonsContainer>
        }
      >
        <ScreenScrollView>
          <VStack flex alignItems="center" justifyContent="center" spacing={spacing(2)} padding={spacing(4)}>
            <GroupIcon icon={group.iconType} size={80} iconSize={34} />
            <Typography variant="headlineSmall" align="center">
              {group.uiNameLabel}
            </Typography>
            <Typography align="center">{t(description)}</Typography>
          </VStack>
        </ScreenScrollView>
      </Screen>
    );
  },
);
