/*
 * Shows an embedded video above a list title, and takes the video off the screen while the app is
 * not active. The player is kept to its own address, and web links to other pages are opened
 * outside.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { buildSettings } from '@/core/environment/buildSettings';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListHeader, useTheme } from '@/design-system';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';
import { WebPage } from '@/platform/WebPage';
import { testIds } from '../testIds';
import { videoLinks } from './videoLinks';

/**
 * A link that cannot be opened is ignored, so the rejection does not go unhandled.
 */
const openOutside = (url: string) => void links.open(url).catch(() => {});

/** A help video, and the title of what follows. */
export function VideoHeader({ youtubeId }: { youtubeId?: string }) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  const isShown = useIsAppActive();
  // Without an id the title is left out too. The hooks stand above this return because they must
  // run on every drawing.
  if (!youtubeId) return null;
  // Kept without the query, as it is also the prefix by which videoLinks recognises the player.
  const address = `${buildSettings.videoHostUrl}/embed/${youtubeId}`;
  return (
    <>
      {isShown ? (
        <View style={{ width: '100%', aspectRatio: 393 / 277 }}>
          <WebPage
            testID={testIds.help.detailScreen.video}
            uri={`${address}?rel=0&autoplay=0&showinfo=0&controls=0`}
            allows={videoLinks(address, openOutside)}
            backgroundColor={tokens['md.ref.palette.neutral0']}
          />
        </View>
      ) : null}
      <ListHeader>{t(tk.help.general_title)}</ListHeader>
    </>
  );
}

/** A video in the background stops, and starts anew when the app comes back. */
function useIsAppActive(): boolean {
  const [isActive, setIsActive] = useState(true);
  useEffect(() => appState.onChange((state) => setIsActive(state === 'active')), []);
  return isActive;
}
