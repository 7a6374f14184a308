const drawn = (width: number, height: number, shapes: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${shapes}</svg>`,
  )}`,
})

/** A soft ground from one colour to the other, as the server sends them for cards and headers. */
export const washPicture = (from: string, to: string, [width, height] = [750, 400]) =>
  drawn(
    width,
    height,
    `<linearGradient id="wash" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#wash)"/>
    <g fill="#fff"><circle cx="88%" cy="20%" r="18%" opacity=".35"/><circle cx="72%" cy="96%" r="12%" opacity=".25"/></g>`,
  )

const face = (x: number, ground: string, coat: string) =>
  `<clipPath id="c${x}"><circle cx="${x}" cy="26" r="24"/></clipPath>
  <circle cx="${x}" cy="26" r="26" fill="#fff"/><circle cx="${x}" cy="26" r="24" fill="${ground}"/>
  <g clip-path="url(#c${x})"><circle cx="${x}" cy="50" r="17" fill="${coat}"/><circle cx="${x}" cy="22" r="9" fill="#f4cfae"/>
  <path d="M${x - 10} 22a10 10 0 0 1 20 0q-10-7-20 0z" fill="#3b2f2a"/></g>`

/** Three people in a row, and at its end a place for how many there are. */
export const avatarStrip = drawn(
  169,
  52,
  `${face(26, '#cfe0ff', '#3b6ff5')}${face(65, '#ffe3c2', '#e58a3c')}${face(104, '#d5f0e0', '#2f9d6a')}
  <circle cx="143" cy="26" r="26" fill="#fff"/><circle cx="143" cy="26" r="24" fill="#e6e9f2"/>`,
)

/** A title drawn as a picture. */
export const titlePicture = drawn(
  124,
  16,
  `<text x="0" y="14" textLength="123" font-family="Arial, sans-serif" font-size="16" font-weight="900" font-style="italic"
  fill="#1641b9">WEEKLY REPORT</text>`,
)
