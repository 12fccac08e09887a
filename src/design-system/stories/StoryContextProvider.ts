import { createContext } from 'react';

/** The title of the group that a story stands in. */
export const StoryContextProvider = createContext('');
