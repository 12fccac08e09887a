import type { ReactNode } from 'react';
import { Freeze } from 'react-freeze';

interface CoveredPageProps {
  isCovered: boolean;
  children: ReactNode;
}

/** A page that others cover isn't drawn anew. Its rows have no height there, so that a list would draw all of them. */
export const CoveredPage = ({ isCovered, children }: CoveredPageProps) => (
  <Freeze freeze={isCovered}>{children}</Freeze>
);
