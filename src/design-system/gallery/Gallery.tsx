/*
 * Shows the gallery's entries one below the other, each under its title, on the theme's
 * background. The entries bring their own content through `render`, so nothing here knows the
 * components.
 */
import { ScrollView, View } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { galleryEntries } from './galleryEntries';

export interface GalleryProps {
  /** Shows this entry alone. */
  story?: string;
}

/** Every component of the design system, to look at and to try. */
export function Gallery({ story }: GalleryProps) {
  const { tokens } = useTheme();
  // An empty `story` shows everything, as a missing one does, while an unknown id leaves the page
  // empty.
  const shown = story ? galleryEntries.filter(({ id }) => id === story) : galleryEntries;
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: tokens['md.sys.color.background'] }}
      contentContainerStyle={{ padding: 16, gap: 24 }}
    >
      {shown.map(({ id, title, render }) => (
        <View key={id} testID={`story-${id}`} style={{ gap: 12 }}>
          <Typography variant="titleSmall" textColor="secondary">
            {title}
          </Typography>
          {render()}
        </View>
      ))}
    </ScrollView>
  );
}
