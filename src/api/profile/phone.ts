/** A number together with its dial code, without the last four digits. */
export const maskedPhone = (phone: string) => phone && `+${phone.slice(0, -4)}****`;

/** A typed number as the server takes it: Taiwan's leading zero is dialled within the country only. */
export const trimmedPhoneNumber = (countryCode: string, typed: string) =>
  countryCode === '886' ? typed.trim().replace(/^0+/, '') : typed.trim();
