/*
 * Draws square logos, a white mark on a coloured ground. A company brings its own mark and colour,
 * while emblem derives both from a number and then goes through the same logo function. The marks
 * are fragments for a box of 120 by 120, and share the white fill of the group around them.
 */
import type { Company, LogoMark } from '../../world/companies'

/**
 * Turns the fill off because the group's white would otherwise flood the space between the
 * strokes.
 */
const line = (path: string, width = 8) =>
  `<path d="${path}" fill="none" stroke="#fff" stroke-linecap="round" stroke-linejoin="round" stroke-width="${width}"/>`

/**
 * The type demands a drawing for each LogoMark. The order of the keys counts as well, since emblem
 * picks by position: a mark put in the middle would change emblems that exist already. Lower
 * opacity sets overlapping or neighbouring shapes apart, as all are white.
 */
const marks: Record<LogoMark, string> = {
  antlers: line('M60 94V72C40 70 32 52 36 28M36 50c-8-1-13-7-13-15M60 72c20-2 28-20 24-44M84 50c8-1 13-7 13-15'),
  crystals: `<rect x="47" y="24" width="26" height="26" transform="rotate(45 60 37)"/>
<rect x="27" y="60" width="24" height="24" opacity=".75" transform="rotate(45 39 72)"/>
<rect x="69" y="60" width="24" height="24" opacity=".5" transform="rotate(45 81 72)"/>`,
  cups: `<path d="M22 52h22l-3 38H25z" opacity=".7"/><path d="M76 52h22l-3 38H79z" opacity=".7"/>
<path d="M46 44h28l-4 46H50z"/>${line('M18 36l42-16 42 16', 7)}`,
  leaf: `<path d="M28 88C20 48 48 24 94 26c4 44-22 74-66 62z"/><path d="M26 94C40 72 56 58 76 46" fill="none" stroke="#0006" stroke-linecap="round" stroke-width="5"/>`,
  lamp: `<path d="M32 58a28 28 0 0 1 56 0z"/><path d="M40 66h40l14 30H26z" opacity=".45"/>${line('M60 30V18', 6)}`,
  hills: `<circle cx="82" cy="38" r="12" opacity=".85"/><path d="M16 90c14-38 28-50 40-50s28 18 40 50z"/><path d="M52 90c10-24 18-32 28-32s18 10 26 32z" opacity=".55"/>`,
  stones: `<ellipse cx="60" cy="84" rx="38" ry="13"/><ellipse cx="62" cy="58" rx="27" ry="11" opacity=".8"/><ellipse cx="58" cy="36" rx="16" ry="9" opacity=".6"/>`,
  stack: `<path d="M22 92c0-40 16-66 38-66s38 26 38 66z"/>
<path d="M34 74h52M40 54h40M60 26v66" fill="none" stroke="#0003" stroke-width="5"/>`,
  seeds: [0, 72, 144, 216, 288]
    .map(angle => `<path d="M60 54c-9-10-9-22 0-32 9 10 9 22 0 32z" transform="rotate(${angle} 60 60)"/>`)
    .join(''),
  wings: `<path d="M60 88C52 56 36 40 14 36c4 28 20 46 46 52z"/><path d="M60 88c8-32 24-48 46-52-4 28-20 46-46 52z" opacity=".6"/>`,
  spark: `<path d="M60 18c4 28 14 38 42 42-28 4-38 14-42 42-4-28-14-38-42-42 28-4 38-14 42-42z"/><circle cx="92" cy="28" r="6" opacity=".7"/>`,
  pot: `<path d="M26 56h68v14a26 26 0 0 1-26 26H52a26 26 0 0 1-26-26z"/><rect x="14" y="58" width="92" height="9" rx="4.5"/>
${line('M46 44c-6-8 6-12 0-20M60 44c-6-8 6-12 0-20M74 44c-6-8 6-12 0-20', 5)}`,
}

export const logo = ({ logo: { mark, colour } }: Pick<Company, 'logo'>) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" width="240" height="240">
<rect width="120" height="120" fill="${colour}"/><g fill="#fff">${marks[mark]}</g></svg>`

const colours = ['#2f6b5e', '#4a6fd6', '#b4532a', '#7a4fc0', '#1f7a9c', '#c2417a', '#5c7a29']

/** For whatever has no colour of its own. */
export function emblem(seed: number) {
  // With 12 marks and 7 colours, seed 15 gives mark 3, the leaf, and colour 1, '#4a6fd6'. As 12
  // and 7 have no common factor, a pair comes back only after 84 seeds.
  const names = Object.keys(marks) as LogoMark[]
  const mark = names[seed % names.length] as LogoMark
  return logo({ logo: { mark, colour: colours[seed % colours.length] as string } })
}

/** Of a company that has none of its own. */
export const unknownLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" width="240" height="240">
<rect width="120" height="120" fill="#dfe3ea"/><path d="M34 94V36l28-12v70zM68 50h20v44H68z" fill="#fff"/></svg>`
