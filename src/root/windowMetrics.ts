/** Known at once on a phone; without it the first picture would have to wait for a measurement. */
export { initialWindowMetrics as windowMetrics } from 'react-native-safe-area-context';
