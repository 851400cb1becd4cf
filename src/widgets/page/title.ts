import { createContext, use } from 'react';

/** The title of the screen in its route's table, for whoever draws the header. */
export const ScreenTitle = createContext('');

export const useScreenTitle = () => use(ScreenTitle);
