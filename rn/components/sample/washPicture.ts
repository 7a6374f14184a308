import { svgPicture } from '@/components/sample/svgPicture'

/** A soft ground from one colour to the other, as the server sends them for cards and headers. */
export const washPicture = (from: string, to: string, [width, height] = [750, 400]) =>
  svgPicture(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="wash" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#wash)"/>
    <g fill="#fff"><circle cx="88%" cy="20%" r="18%" opacity=".35"/><circle cx="72%" cy="96%" r="12%" opacity=".25"/></g></svg>`,
  )
