import { createContext, use } from 'react';
import type { usePortfolio } from '@/api/money/usePortfolio';

/** The wallet's total and its tabs show the same figures at the same time. */
export const PortfolioContext = createContext<ReturnType<typeof usePortfolio> | undefined>(
  undefined,
);

/** For what stands inside of the wallet's screen. */
export const useSharedPortfolio = () => use(PortfolioContext)!;
