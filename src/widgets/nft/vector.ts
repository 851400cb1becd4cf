const NAMED_VECTOR = /\.svg$/i;
const VECTOR_DATA = /^data:image\/svg(\+xml)?(?=[;,])/;

/** Whether a picture is a drawing that only a browser's engine can show. */
export const isVector = (address: string, mimeType: string | null | undefined) =>
  mimeType ? mimeType === 'image/svg+xml' : NAMED_VECTOR.test(address) || VECTOR_DATA.test(address);

/**
 * An address that holds a drawing often has its signs as they are, though a # ends an address, a " an attribute, and a
 * page reads &amp; as &, which no drawing may hold.
 */
export const mendVectorData = (address: string) =>
  VECTOR_DATA.test(address)
    ? address.replace(VECTOR_DATA, 'data:image/svg+xml').replace(/[#"&\s]/g, encodeURIComponent)
    : address;

/** The drawing as an address that holds all of it, so that whoever shows it needs nothing else. */
export async function readVector(address: string) {
  if (VECTOR_DATA.test(address)) return mendVectorData(address);
  const xml = await (await fetch(address)).text();
  if (!/<svg\b[^]*<\/svg>/.test(xml)) throw new Error('Invalid SVG File!');
  return `data:image/svg+xml,${encodeURIComponent(xml)}`;
}
