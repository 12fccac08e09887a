import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import upperFirst from 'lodash/upperFirst';
import { useEffect, useState } from 'react';
import { asTranslatedText } from '@/core/translation/TranslatedText';
import { Button, FeedbackStoreContext, observerFC, VStack } from '@/design-system';
import { PageLoader } from '@/ui/navigation/PageLoader';
import { pageLayout } from '@/ui/navigation/pageStack';
import { useTypedNavigation } from '@/ui/navigation/useTypedNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useStores } from '@/ui/stores/StoreContext';
import { testIds } from '@/ui/testIds';
import { loadStories, type Story } from './loadStories';

const Stack = createNativeStackNavigator<ParamListBase>();

/** A list of all stories, and a page for each. */
export const TestScreen = observerFC('TestScreen', () => {
  const { feedbackStore } = useStores();
  const [stories, setStories] = useState<readonly Story[]>();
  const [failure, setFailure] = useState<{ error: unknown }>();
  useEffect(() => {
    loadStories().then(setStories, (error) => setFailure({ error }));
  }, []);
  if (failure) throw failure.error;
  if (!stories) return <PageLoader />;
  return (
    <FeedbackStoreContext value={{ feedbackStore, env: feedbackStore.ctx.env }}>
      <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={pageLayout}>
        <Stack.Screen name="StoriesScreen">{() => <StoriesScreen stories={stories} />}</Stack.Screen>
        {stories.map((story) => (
          <Stack.Screen key={story.storyId} name={story.storyId}>
            {() => <StoryScreen story={story} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </FeedbackStoreContext>
  );
});

function StoriesScreen({ stories }: { stories: readonly Story[] }) {
  const { navigate } = useTypedNavigation<Record<string, undefined>>();
  return (
    <Screen title="Stories" testID={testIds.testScreen.storyList}>
      <ScreenScrollView>
        <VStack spacing={8} padding={16}>
          {stories.map((story) => (
            <Button
              key={story.storyId}
              variant="outlined"
              testID={testIds.testScreen.storyNavigation(story)}
              onPress={() => navigate(story.storyId)}
            >
              {asTranslatedText(
                `${story.entry.isNew ? '🆕 ' : ''} ${upperFirst(story.group)} ${upperFirst(story.name)}`,
              )}
            </Button>
          ))}
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
}

function StoryScreen({ story }: { story: Story }) {
  const { render, headerShown = true } = story.entry;
  if (!headerShown) return render();
  return (
    <Screen title={upperFirst(story.name)} testID={testIds.testScreen.storyContainer(story)}>
      <ScreenScrollView>
        <VStack padding={16}>{render()}</VStack>
      </ScreenScrollView>
    </Screen>
  );
}
