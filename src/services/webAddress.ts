/** Addresses from the server, from links, pushes or codes may name anything; only web pages are ever opened. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);
