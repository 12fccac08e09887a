import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AppBarButtonContainer,
  AppBarIconButton,
  createViewStyle,
  isIOS,
  Typography,
  useTheme,
  VStack,
} from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { PageDots } from '@/ui/layout/PageDots';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import type { DrawingSource } from '@/ui/pictures/DrawingSource';
import { Illustration } from '@/ui/pictures/Illustration';
import { illustrations } from '@/ui/pictures/illustrations';
import { BottomButton } from '@/ui/screen/BottomButton';
import { DoneHeaderButton } from '@/ui/screen/headerTextButtons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';
import { TextInTurn } from '../onboarding/OnboardingAnimatedText';

interface NewsPage {
  picture: DrawingSource;
  title: TextKey;
  description?: TextKey;
  button: TextKey;
}

const { app, scenes, home, schedules } = tk.migration.onboarding;

const pages: readonly NewsPage[] = [
  { picture: illustrations.update.upToDate, title: app.title, button: app.button },
  { picture: illustrations.empty.scenes, ...scenes, button: tk.common.next },
  { picture: illustrations.empty.favorites, ...home, button: tk.common.next },
  { picture: illustrations.empty.schedule, ...schedules, button: tk.common.start },
];

const pictureRow = createViewStyle({ height: 312, alignItems: 'center', justifyContent: 'center' });
const textArea = createViewStyle({
  flexDirection: 'row',
  alignSelf: 'stretch',
  minHeight: 116,
  marginTop: 32,
});

/** What is new for somebody who comes from the former app. */
export function MigrationOnboardingScreen() {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const { picture, button } = pages[index]!;
  return (
    <Screen
      backButton="none"
      variant="center-aligned"
      headerRight={<MigrationOnboardingSkipButton />}
      ScreenFooterComponent={
        <BottomButton
          justifyContent="center"
          testID={testIds.migration.button.next}
          onPress={() => setIndex(Math.min(index + 1, pages.length - 1))}
        >
          {t(button)}
        </BottomButton>
      }
    >
      <ScreenScrollView>
        <VStack flex alignItems="center" justifyContent="center">
          <VStack style={pictureRow}>
            <Illustration source={picture} />
          </VStack>
          <PageDots size={pages.length} activeIndex={index} />
          <VStack style={textArea}>
            {pages.map((page, place) => (
              <TextInTurn key={page.title} isVisible={place === index}>
                <NewsText {...page} />
              </TextInTurn>
            ))}
          </VStack>
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
}

function NewsText({ title, description }: NewsPage) {
  const { t } = useTranslation();
  const { spacing, tokens } = useTheme();
  const color = tokens['md.sys.color.on-background'];
  return (
    <VStack spacing={spacing(2)} paddingHorizontal={spacing(2)}>
      <Typography
        variant="titleLarge"
        align="center"
        preventWrapSingleWord
        style={{ color: description ? tokens['md.sys.color.primary'] : color }}
      >
        {t(title)}
      </Typography>
      {description ? (
        <Typography variant="bodyLarge" align="center" preventWrapSingleWord style={{ color }}>
          {t(description)}
        </Typography>
      ) : null}
    </VStack>
  );
}

function MigrationOnboardingSkipButton() {
  const { t } = useTranslation();
  const { goBack } = useRootNavigation();
  const skip = { testID: testIds.migration.button.skip, onPress: () => goBack() };
  const label = t(tk.intro.skip);
  return isIOS ? (
    <DoneHeaderButton title={label} {...skip} />
  ) : (
    <AppBarButtonContainer>
      <AppBarIconButton icon="ui/cancel" aria-label={label} {...skip} />
    </AppBarButtonContainer>
  );
}
