// The device has no address of its own.
const here = globalThis.location?.href ?? 'https://a.example'

/** The pictures of an animation, by whole web addresses, as the server gives them. */
export const eggFrames = Array.from(
  { length: 14 },
  (_, index) => new URL(`/api/pictures/egg/${index + 1}.svg`, here).href,
)
