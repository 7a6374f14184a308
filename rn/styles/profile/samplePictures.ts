import { svgPicture } from '@/components/sample/svgPicture'

const face = (x: number, ground: string, coat: string) =>
  `<clipPath id="c${x}"><circle cx="${x}" cy="26" r="24"/></clipPath>
  <circle cx="${x}" cy="26" r="26" fill="#fff"/><circle cx="${x}" cy="26" r="24" fill="${ground}"/>
  <g clip-path="url(#c${x})"><circle cx="${x}" cy="50" r="17" fill="${coat}"/><circle cx="${x}" cy="22" r="9" fill="#f4cfae"/>
  <path d="M${x - 10} 22a10 10 0 0 1 20 0q-10-7-20 0z" fill="#3b2f2a"/></g>`

/** Three people in a row, and at its end a place for how many there are. */
export const avatarStrip = svgPicture(
  `<svg xmlns="http://www.w3.org/2000/svg" width="169" height="52">
  ${face(26, '#cfe0ff', '#3b6ff5')}${face(65, '#ffe3c2', '#e58a3c')}${face(104, '#d5f0e0', '#2f9d6a')}
  <circle cx="143" cy="26" r="26" fill="#fff"/><circle cx="143" cy="26" r="24" fill="#e6e9f2"/></svg>`,
)

/** A title drawn as a picture. */
export const titlePicture = svgPicture(
  `<svg xmlns="http://www.w3.org/2000/svg" width="124" height="16">
  <text x="0" y="14" textLength="123" font-family="Arial, sans-serif" font-size="16" font-weight="900" font-style="italic"
  fill="#1641b9">WEEKLY REPORT</text></svg>`,
)
