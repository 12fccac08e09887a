/*
 * Fills ScreenErrorView with the texts for a deleted object. The app bar's back button and the
 * footer button share the handler `leave`, so both ways out lead to the same place.
 */
import { useNavigation } from '@react-navigation/native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetAction } from '../navigation/resetActions';
import { BottomButton } from '../screen/BottomButton';
import { ImagePlaceholderWithSubtitle } from './ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from './ScreenErrorView';

/** Stands for a page whose object was deleted before the page was opened. */
export function GoneScreenView() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // A page that is the first in its history has nothing to go back to, and `goBack` would leave
  // the user stuck on it. The reset action to the dashboard tab takes its place then.
  const leave = () =>
    navigation.canGoBack() ? navigation.goBack() : navigation.dispatch(ResetAction('TabDashboard'));
  const { title, description } = tk.common.gone;
  return (
    <ScreenErrorView
      backButton="back"
      onCloseScreen={leave}
      ErrorPlaceholderComponent={
        <ImagePlaceholderWithSubtitle flex title={t(title)} subtitle={t(description)} />
      }
      ScreenFooterComponent={
        <BottomButton justifyContent="center" onPress={leave}>
          {t(tk.common.error_fatal.button)}
        </BottomButton>
      }
    />
  );
}
