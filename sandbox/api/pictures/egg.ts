/**
 * Draws a single frame of an animation from its number alone, so frames can be asked for in any
 * order. The number becomes a time from 0 to 1, and the time sets how far the shell is open, where
 * the papers are and how much has faded.
 */
export const eggFrames = 14

const colours = ['#ff6b5e', '#ffb02e', '#3fb97f', '#4c86ff', '#a070ff']

/** One frame of the easter egg under comments: the shell opens, and paper flies. */
export function egg(frame: number) {
  // Written as a negation so that NaN is turned away too.
  if (!(frame >= 1 && frame <= eggFrames)) return undefined
  const time = (frame - 1) / (eggFrames - 1)
  // Stays 0 for the first quarter: frame 4 is still closed, frame 5 is open by about 0.08 and
  // frame 14 fully.
  const opened = Math.max(0, time - 0.25) / 0.75
  const papers = Array.from({ length: 22 }, (_, index) => {
    const angle = (index / 22) * 2 * Math.PI + index
    // The root makes papers start fast and slow down: a quarter open, they have half their reach.
    const reach = Math.sqrt(opened) * (26 + (index % 4) * 9)
    const x = 65 + Math.cos(angle) * reach * 1.3
    const y = 50 + Math.sin(angle) * reach + opened * opened * 10
    const turn = index * 40 + time * 300
    return `<rect x="-2.5" y="-1.5" width="6" height="3.4" rx="1" fill="${colours[index % 5]}" transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)})"/>`
  })
  const shake = opened ? 0 : Math.sin(time * 20) * 8
  const half = (top: boolean) =>
    `<path d="${top ? 'M49 50c0-14 7-24 16-24s16 10 16 24l-5-4-5 4-6-4-6 4-5-4z' : 'M49 50l5-4 5 4 6-4 6 4 5-4 5 4c0 12-7 19-16 19s-16-7-16-19z'}" fill="#ffd27a" stroke="#e09a2c" stroke-width="1.5" stroke-linejoin="round" transform="translate(${(top ? opened * 18 : 0).toFixed(1)} ${(top ? -opened * 16 : opened * 8).toFixed(1)}) rotate(${(top ? opened * 40 + shake : shake).toFixed(0)} 65 50)"/>`
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 130 98" width="260" height="196"><g opacity="${Math.min(1, (1 - time) * 4).toFixed(2)}">${half(true)}${half(false)}${opened ? papers.join('') : ''}</g></svg>`
}
