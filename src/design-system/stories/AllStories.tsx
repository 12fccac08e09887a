/*
 * Draws the catalogue's list page: an app bar with two buttons, the theme panel, then a StoryGroup
 * for each group name found in the entries. An entry's render is called while this page draws,
 * even for a closed group, but what it returns is mounted only once StoryGroup shows its children.
 * Colours come from the theme context, while the buttons act on the theme store.
 */
import { AppBarContainer } from '../app-bar/AppBarContainer';
import { AppBarButtonContainer, AppBarIconButton } from '../app-bar/headerButtons';
import { useThemeStore } from '../stores/FeedbackStoreContext';
import { useTheme } from '../theme/ThemeContext';
import { SafeAreaViewFixed } from '../utilities/SafeAreaViewFixed';
import { Story } from './Story';
import type { StoryEntry } from './StoryEntry';
import { StoryGroup } from './StoryGroup';
import { ThemeSelection } from './ThemeSelection';

/** The stories by their groups, and buttons for the look that they are shown in. */
export function AllStories({ entries }: { entries: readonly StoryEntry[] }) {
  // A Set drops repeats and keeps the order of first appearance: entries of Bars, Buttons, Bars
  // give two headings, Bars and then Buttons, with both Bars entries under the first.
  const groups = [...new Set(entries.map(({ group }) => group))];
  const { dark, tokens, spacing } = useTheme();
  // May be undefined, in which case the buttons get no handler. The handlers are passed on
  // detached from the store, so they must work without being called on it.
  const store = useThemeStore();
  return (
    <SafeAreaViewFixed
      edges={['top']}
      style={{ flex: 1, backgroundColor: tokens['md.custom.color.surface.elevation1'] }}
    >
      <AppBarContainer
        title="Design system"
        headerRight={
          <AppBarButtonContainer>
            <AppBarIconButton
              icon={dark ? 'ui/lightmode' : 'ui/darkmode'}
              aria-label={dark ? 'Light' : 'Dark'}
              onPress={store?.onPressToggleDarkMode}
            />
            <AppBarIconButton icon="ui/palette" aria-label="Themes" onPress={store?.onPressToggleSelection} />
          </AppBarButtonContainer>
        }
        scrollViewProps={{ style: { backgroundColor: tokens['md.sys.color.background'] } }}
      >
        <ThemeSelection />
        {groups.map((title) => (
          <StoryGroup key={title} title={title}>
            {entries
              .filter(({ group }) => group === title)
              .map(({ id, title, render }) => (
                <Story
                  key={id}
                  testID={`story-${id}`}
                  title={title}
                  padding
                  style={{ paddingHorizontal: spacing(2) }}
                >
                  {render()}
                </Story>
              ))}
          </StoryGroup>
        ))}
      </AppBarContainer>
    </SafeAreaViewFixed>
  );
}
