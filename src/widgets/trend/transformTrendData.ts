import { Platform } from 'react-native';
import { captureMessage } from '@/services/errorReports';
import type { TrendPoint } from './layout';

type Price = { datetime: number | string | null; price: string | null } | null;

/** The server's price history as a chart takes it. Holes in it are told, and left out. */
export function transformTrendData(points: readonly Price[] | null | undefined): TrendPoint[] {
  const whole = (points ?? []).flatMap((point) =>
    point?.datetime && point.price
      ? [{ x: new Date(Number(point.datetime)), y: Number(point.price) }]
      : [],
  );
  if (points && whole.length < points.length && Platform.OS !== 'web') {
    captureMessage('trendData has empty data', { trendData: points });
  }
  return whole;
}
