const hand = 'M7.6 10.6 11 3.4c1.5 0 2.6 1.1 2.6 2.6v3.2h4.6c1.2 0 2.1 1.1 1.9 2.3l-1.1 7c-.2 1-1 1.7-2 1.7H7.6z'
const cuff = 'M7.6 10.6H5.2c-.9 0-1.6.7-1.6 1.6v6.4c0 .9.7 1.6 1.6 1.6h2.4z'

export const thumbPath = hand + cuff

/** To be filled: a gap parts the hand from the cuff. */
export const solidThumbPath =
  hand.replace('7.6 10.6', '8.6 10.6').replace('H7.6z', 'H8.6z') +
  'M4.4 10h1.4c.66 0 1.2.54 1.2 1.2v8.2c0 .66-.54 1.2-1.2 1.2H4.4c-.66 0-1.2-.54-1.2-1.2v-8.2c0-.66.54-1.2 1.2-1.2z'

export const thumb = `<path d="${thumbPath}"/>`
export const solidThumb = `<path d="${solidThumbPath}"/>`
