/** Names whose values are nobody else's business, wherever they stand in a name. */
const SECRET =
  /token|secret|password|passcode|otp|email|account|phone|address|balance|^(did|name)$/i;

/** Route parameters as they may be told outside (in a log, a trace or the page's address): harmless plain values. */
export function plainParams(params: object | undefined) {
  return Object.fromEntries(
    Object.entries(params ?? {}).filter(
      ([name, value]) =>
        !SECRET.test(name) && ['string', 'number', 'boolean'].includes(typeof value),
    ),
  ) as Record<string, string | number | boolean>;
}
