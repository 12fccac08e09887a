/*
 * Puts the catalogue together: it builds its own stores, sets their look from the page's address
 * and wraps the stories in the providers that they draw on. Toasts, dialogs and menus sit inside
 * the theme and store providers, so they can read both. A non-empty story id leads to SingleStory,
 * otherwise AllStories gets the same entries.
 */
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from '@/platform/SafeAreaProvider';
import { DialogProvider } from '../dialogs/DialogProvider';
import type { FeedbackEnvironment } from '../feedback/FeedbackEnvironment';
import { MenuProvider } from '../menus/MenuProvider';
import { FeedbackStoreContext } from '../stores/FeedbackStoreContext';
import { stores } from '../stores/stores';
import { ThemeProvider } from '../theme/ThemeContext';
import { ToastContextProvider } from '../toasts/ToastContextProvider';
import { createViewStyle } from '../utilities/createStyle';
import { observerFC } from '../utilities/observerFC';
import { AllStories } from './AllStories';
import { catalogueAddress } from './catalogueAddress';
import { SingleStory } from './SingleStory';
import type { StoryEntry } from './StoryEntry';
import { storyEntries } from './storyEntries';

export interface CatalogueProps {
  /** The id of a story to show alone, the one in the page's address if left out. */
  story?: string;
  /** What to show beside the design system's own. */
  stories?: readonly StoryEntry[];
  /** Where the feedback forms of the stories send to, nowhere if left out. */
  env?: FeedbackEnvironment;
}

const filling = createViewStyle({ flex: 1 });
const ignore = () => {};
const withoutTracker: FeedbackEnvironment = {
  shortcut: { token: '', projectId: 0, epicId: 0 },
  // Rejects instead of resolving, so that a form sent without a tracker can't look delivered.
  post: () => Promise.reject(new Error('the catalogue has no issue tracker')),
  logger: { debug: ignore, info: ignore, error: ignore },
};

export const Catalogue = observerFC<CatalogueProps>(
  'Catalogue',
  ({ story = catalogueAddress()?.story, stories = [], env = withoutTracker }) => {
    // The initializer runs on the first render only, so the stores keep their state between
    // renders, and an env that changes later has no effect.
    const [catalogueStores] = useState(() => {
      const built = stores(env);
      // The defaults apply when the address has no story parameter. So ?mode=dark alone still
      // starts light, while ?story=&mode=dark shows the whole list in dark. Both setters run
      // before the first drawing, which therefore has the right look.
      const { theme = 'next', mode = 'light' } = catalogueAddress() ?? {};
      built.themeStore.setMode(mode);
      built.themeStore.setVariant(theme);
      return built;
    });
    // Built-in stories come first, so in SingleStory they win over a passed story with the same
    // id.
    const entries = [...storyEntries, ...stories];
    return (
      <GestureHandlerRootView style={filling}>
        <SafeAreaProvider>
          <ThemeProvider value={catalogueStores.themeStore.theme}>
            <FeedbackStoreContext value={catalogueStores}>
              <ToastContextProvider>
                <DialogProvider>
                  <MenuProvider>
                    {story ? <SingleStory id={story} entries={entries} /> : <AllStories entries={entries} />}
                  </MenuProvider>
                </DialogProvider>
              </ToastContextProvider>
            </FeedbackStoreContext>
          </ThemeProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    );
  },
);
