import { createContext } from 'react';

/** Where in its group a cell is: the first and the last one have round corners. */
export const CellPlaceContext = createContext({ isFirst: false, isLast: false });
