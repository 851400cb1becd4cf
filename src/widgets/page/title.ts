import { createContext, use } from 'react';

/** What the screen's row in the route table says about its header, for whoever draws that. */
export const RowHeader = createContext({ title: '', close: false });

export const useRowHeader = () => use(RowHeader);
