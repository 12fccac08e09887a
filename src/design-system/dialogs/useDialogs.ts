import { createContext, useContext } from 'react';
import { DialogStore } from './DialogStore';

export const DialogContext = createContext(new DialogStore());

/** The store of the nearest `DialogProvider`. Nothing draws what is shown outside of one. */
export const useDialogs = (): DialogStore => useContext(DialogContext);
