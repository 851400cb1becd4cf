import { devices } from './devices.ts';

export const alerts = [devices];
