/** For whom most screens are, each in a row as `...members`. Other guards stand in the rows themselves. */

export const members = { guards: ['MustSignedIn', 'MustActivateAccount'] } as const;

/** Whose identity is known: they may receive and send. */
export const verified = { guards: [...members.guards, 'CanReceiveAndSend'] } as const;

export const traders = { guards: [...members.guards, 'CanTrade'] } as const;
