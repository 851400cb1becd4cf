const NAMED_VECTOR = /\.svg$/i;
const VECTOR_DATA = /^data:image\/svg(\+xml)?(?=[;,])/;

/** Whether a picture is a drawing that only a browser's engine can show. */
export const isVector = (address: string, mimeType: string | null | undefined) =>
  mimeType ? mimeType === 'image/svg+xml' : NAMED_VECTOR.test(address) || VECTOR_DATA.test(address);

/** An address that holds a drawing often has its signs as they are, though a # ends an address. */
export const mendVectorData = (address: string) =>
  VECTOR_DATA.test(address)
    ? address.replace(VECTOR_DATA, 'data:image/svg+xml').replace(/[#\s]/g, encodeURIComponent)
    : address;

/** A page that has nothing but this picture, in its full size. */
export const picturePage = (picture: string) => `<style>
  html, body { height: 100%; margin: 0 }
  img { display: block; width: 100%; height: 100%; object-fit: contain }
</style>
<img alt="" src="${picture.replace(/[&"]/g, (sign) => `&#${sign.charCodeAt(0)};`)}">`;

/** How long a drawing may take to arrive, in milliseconds, and how many bytes it may have. */
const LIMITS = { time: 10_000, size: 5_000_000 };

/** Reads a text piece by piece: one that never ends would fill the phone's memory. */
async function readText(address: string) {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), LIMITS.time);
  try {
    const { body } = await fetch(address, { signal: request.signal });
    const reader = body!.getReader();
    const decoder = new TextDecoder();
    let text = '';
    for (let size = 0; size <= LIMITS.size;) {
      const { done, value } = await reader.read();
      if (done) return text + decoder.decode();
      text += decoder.decode(value, { stream: true });
      size += value.length;
    }
    throw new Error('Too large');
  } finally {
    clearTimeout(timer);
    request.abort();
  }
}

/** The drawing as an address that holds all of it, so that whoever shows it needs nothing else. */
export async function readVector(address: string) {
  if (VECTOR_DATA.test(address)) return mendVectorData(address);
  const xml = await readText(address);
  const start = xml.search(/<svg\b/);
  if (start < 0 || !xml.includes('</svg>', start)) throw new Error('Invalid SVG File!');
  return `data:image/svg+xml,${encodeURIComponent(xml)}`;
}
