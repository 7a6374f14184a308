/*
 * Draws a banner in which one resume stands out from two others, to show that a member is seen
 * more. Every resume comes from one helper, and only its flag, width and place set it apart.
 */
import { lettering } from './hand/lettering.mjs'
import { picture } from './hand/picture.mjs'

const bar = (x, y, width, colour, opacity = 1) =>
  `<rect x="${x}" y="${y}" width="${width}" height="6" rx="3" fill="${colour}" opacity="${opacity}"/>`

/**
 * Without the flag isFirst is undefined, which counts as false and gives the grey colours.
 */
const resume = (x, y, width, isFirst) => {
  const ink = isFirst ? '#b5722a' : '#9aa0ae'
  // The second bar ends 24 before the right edge whatever the width: at 256 it starts at 42 and is
  // 190 long.
  return `<g transform="translate(${x} ${y})"><rect width="${width}" height="40" rx="8" fill="#fff"/><circle cx="22" cy="20" r="11" fill="${isFirst ? '#f0d3a1' : '#e4e6ee'}"/>${bar(42, 11, 62, ink)}${bar(42, 23, width - 66, ink, 0.45)}</g>`
}

export const memberSeeking = {
  /** One resume stands before the others. */
  doubleExposure: picture(
    375,
    150,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#fdf3e0"/><stop offset="1" stop-color="#f2d6a6"/></linearGradient></defs><rect width="375" height="150" fill="url(#g)"/><circle cx="330" cy="16" r="70" fill="#fff" opacity=".25"/>${resume(52, 112, 200)}${resume(40, 65, 224)}${resume(24, 18, 256, true)}<rect x="246" y="8" width="46" height="22" rx="11" fill="#b5722a"/>${lettering('优先', { x: 269, y: 19, size: 12, colour: '#fff', weight: 600 })}${lettering('×2', { x: 326, y: 72, size: 40, colour: '#b5722a', weight: 700 })}${lettering('曝光', { x: 326, y: 104, size: 14, colour: '#724418', weight: 500 })}`,
  ),
}
