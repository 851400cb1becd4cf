type Copies = { count: number | null; locked: number | null };

/** Whether all copies are on their way to somebody. */
export const isTransferring = ({ count, locked }: Copies) => (locked ?? 0) > 0 && locked === count;
