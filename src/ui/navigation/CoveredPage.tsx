import type { ReactNode } from 'react';

interface CoveredPageProps {
  isCovered: boolean;
  children: ReactNode;
}

/** Phones freeze covered pages by themselves, and still show the next one below while a finger swipes back. */
export const CoveredPage = ({ children }: CoveredPageProps) => children;
