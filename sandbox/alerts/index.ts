import { devices } from './devices.ts';
import { priceAlerts } from './priceAlerts.ts';

export const alerts = [devices, priceAlerts];
