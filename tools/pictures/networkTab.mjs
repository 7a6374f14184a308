import { lettering } from './hand/lettering.mjs'
import { red } from './hand/palette.mjs'
import { picture } from './hand/picture.mjs'

export const networkTab = {
  hint: picture(
    13,
    13,
    `<circle cx="6.5" cy="6.5" r="6.5" fill="${red}"/>${lettering('新', { x: 6.5, y: 6.5, size: 8.5, colour: '#fff' })}`,
  ),
}
