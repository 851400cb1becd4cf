import { Platform } from 'react-native';
import { captureMessage } from '@/services/errorReports';
import type { TrendPoint } from './layout';

type Price = { datetime: number | string | null; price: string | null } | null;

/** The server's price history as a chart takes it. Holes in it are told, and left out. */
export function transformTrendData(points: readonly Price[] | null | undefined): TrendPoint[] {
  const whole = (points ?? [])
    .map((point) => ({
      x: new Date(Number(point?.datetime || NaN)),
      y: Number(point?.price || NaN),
    }))
    .filter(({ x, y }) => Number.isFinite(x.getTime()) && Number.isFinite(y));
  if (points && whole.length < points.length && Platform.OS !== 'web') {
    captureMessage('trendData has empty data', { trendData: points });
  }
  return whole;
}
