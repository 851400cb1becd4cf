/** A phone's way back ends at the first tab. */
export const wayBack = { backBehavior: 'firstRoute' } as const;
