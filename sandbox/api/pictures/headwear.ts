/**
 * Draws what is worn over an avatar, each piece as a whole SVG picked by number. The wreath
 * repeats one leaf, turned around (60, 60), and every second leaf is paler.
 */
const leaf = (turn: number) =>
  `<path d="M60 7c5-5 5-11 0-16-5 5-5 11 0 16z" transform="rotate(${turn} 60 60)" opacity="${turn % 24 ? 1 : 0.7}"/>`
/**
 * Both ends are included: 108 to 252 in steps of 12 makes 13 leaves. The span should be a multiple
 * of 12, or the last leaf falls short of the end.
 */
const leaves = (from: number, to: number) =>
  Array.from({ length: (to - from) / 12 + 1 }, (_, index) => leaf(from + index * 12)).join('')

/** What members wear over their avatar: a wreath around it, or a party hat. */
const worn: Record<number, string> = {
  1: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-12 -12 144 144" width="288" height="288">
<circle cx="60" cy="60" r="53" fill="none" stroke="#d9a441" stroke-width="4"/><g fill="#d9a441">${leaves(108, 252)}</g>
<path d="M46-6l6 7 8-11 8 11 6-7-3 17H49z" fill="#f2c14e" stroke="#8a5a17" stroke-linejoin="round" stroke-width="2"/></svg>`,
  2: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60" width="180" height="180"><g transform="rotate(24 30 34)">
<path d="M30 8l17 42c-9 5-25 5-34 0z" fill="#e4744f"/><path d="M24.5 22l14 7M19.5 34l24 10" stroke="#ffe2a8" stroke-width="4"/>
<circle cx="30" cy="8" r="6" fill="#ffc45e"/></g></svg>`,
}

/**
 * A number without an entry gives undefined, which the picture route answers with a 404.
 */
export const headwear = (number: number) => worn[number]
