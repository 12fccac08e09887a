import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { VStack } from '@/design-system';
import { IconConstructor } from '../color/IconConstructor';
import { ClosableScreen } from '../screen/ClosableScreen';
import { ScreenScrollView } from '../screen/ScreenScrollView';

/** The page on which a group, a room or a scene gets its symbol. It stays open until it is closed. */
export function SymbolScreen(props: ComponentProps<typeof IconConstructor>) {
  const { t } = useTranslation();
  return (
    <ClosableScreen title={t(tk.common.symbol)}>
      <ScreenScrollView>
        <VStack padding={16}>
          <IconConstructor {...props} />
        </VStack>
      </ScreenScrollView>
    </ClosableScreen>
  );
}
