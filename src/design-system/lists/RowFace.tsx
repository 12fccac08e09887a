import type { ReactNode } from 'react';
import { TouchableFace } from '../touchables/TouchableFace';
import type { TouchableAccessibility } from '../touchables/touchableAccessibility';
import { createViewStyle } from '../utilities/createStyle';
import type { RowProps } from './RowProps';

interface RowFaceProps
  extends Pick<RowProps<unknown>, 'buttonAt'>,
    Pick<TouchableAccessibility, 'role' | 'aria-checked'> {
  enabled: boolean;
  /** What a press on the row does. */
  onPress?: () => void;
  /** Between texts and detail. */
  spacing: number;
  texts: ReactNode;
  /** What stands after the texts. */
  detail: ReactNode;
}

const face = createViewStyle({ flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' });

/** The texts of a row and what follows them. In a row that holds a button, screen readers press them in its place. */
export const RowFace = ({ buttonAt, spacing, texts, detail, ...target }: RowFaceProps) =>
  buttonAt ? (
    <>
      <TouchableFace style={[face, { gap: spacing }]} {...target}>
        {texts}
        {buttonAt === 'start' ? detail : null}
      </TouchableFace>
      {buttonAt === 'end' ? detail : null}
    </>
  ) : (
    <>
      {texts}
      {detail}
    </>
  );
