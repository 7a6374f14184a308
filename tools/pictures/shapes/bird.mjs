import { blue, gold } from '../hand/palette.mjs'

/** The bird of the house: it sits on 0, 0 and looks to the right. Pictures and animations draw it from these parts. */
export const birdParts = [
  { d: 'M-4-3v6M5-3v6', line: gold, width: 2.8 },
  { d: 'M-34-13c-1.5-1.2-.6-3.4 1.2-3.4H-20v12z', fill: '#003fc4' },
  { d: 'M-24-13C-24-27-13-42 5-42c11 0 19 8 19 19S14-2 0-2s-24-3-24-11z', fill: blue },
  { d: 'M22.5-30 33-25.5c1 .5 1 1.7 0 2.1L23.5-19z', fill: gold },
  { d: 'M-25-15c2-9 10-14 20-13 4 .4 6 3 5 7C-2-12-9-7-17-8c-5-.6-9-3-8-7z', fill: '#7fa4ff' },
]
export const openEye = { d: 'M12-29h.01', line: '#ffffff', width: 5.6 }
export const shutEye = { d: 'M8-28c1.5 2 5 2 6.5 0', line: '#ffffff', width: 2.4 }

export const drawParts = parts =>
  parts
    .map(({ d, fill = 'none', line, width }) => {
      const stroke = line
        ? ` stroke="${line}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`
        : ''
      return `<path d="${d}" fill="${fill}"${stroke}/>`
    })
    .join('')
