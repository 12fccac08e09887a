import { observer } from 'mobx-react-lite';
import { LineHeadingSubType, MarkdownView, useDrawnColors, useTheme } from '@/design-system';
import { useHelpImageStyle } from '@/ui/pictures/useHelpImageStyle';
import { useStores } from '@/ui/stores/StoreContext';
import type { HelpEntry } from './HelpEntry';

/** The text and the pictures of a help page: of the one chosen last, unless told otherwise. */
export const HelpViewController = observer(function HelpViewController({ help }: { help?: HelpEntry }) {
  const { spacing } = useTheme();
  const tokens = useDrawnColors();
  const image = useHelpImageStyle();
  const { helpSelected } = useStores().helpStore;
  const shown = help ?? helpSelected;
  if (!shown) return null;
  const heading = { marginVertical: spacing(1) };
  return (
    <MarkdownView
      padding={spacing(2)}
      markdown={shown.helpText}
      markdownStyles={{
        heading: {
          [LineHeadingSubType.h1]: { ...heading, color: tokens['md.sys.color.primary'] },
          [LineHeadingSubType.h2]: heading,
        },
        image,
      }}
      imageMap={shown.images}
    />
  );
});
