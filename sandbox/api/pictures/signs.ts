/** Small pictures that the server sends along: of notes, moods and marks. */
const face = (colour: string, features: string) =>
  `<circle cx="24" cy="24" r="20" fill="${colour}"/><g fill="none" stroke="#4a3418" stroke-width="3" stroke-linecap="round">${features}</g>`

/** Round, since senders without a face have it in their place. */
const tile = (colour: string, drawing: string) =>
  `<circle cx="24" cy="24" r="24" fill="${colour}"/><g fill="#fff" stroke="#fff" stroke-linejoin="round" stroke-linecap="round">${drawing}</g>`

/**
 * Each value is a bare SVG fragment for a field of 48 by 48 units; the svg element around it comes
 * from the function below. Faces and tiles bring their circle along, while rose, coffee and fire
 * stand without one and carry their own colours. In present and coin the inner shapes repeat the
 * tile's colour so that they look cut out of the white drawing, so both places have to change
 * together.
 */
const signs = {
  tired: face('#bcd3f2', '<path d="M13 21h8M27 21h8M19 33q5-5 10 0"/><path d="M36 8h6l-6 7h6" stroke="#5b7fb5"/>'),
  proud: face('#ffd166', '<path d="M13 21q4-5 8 0M27 21q4-5 8 0M16 29q8 9 16 0"/>'),
  thinking: face('#f7b8a0', '<path d="M17 20v1M31 18v1M18 32l12-3M27 13l7-2"/>'),
  calm: face('#bfe3c6', '<path d="M14 20q3 4 7 0M27 20q3 4 7 0M18 31h12"/>'),
  glad: face('#ffc94d', '<path d="M16 20v1M32 20v1M15 28q9 11 18 0z" fill="#fff"/>'),
  busy: face('#9fd0f5', '<path d="M14 18l6 3-6 3M34 18l-6 3 6 3M19 33q2.5-4 5 0t5 0"/>'),
  moved: face(
    '#ffb3c1',
    '<path d="M14 22q3-4 6 0M28 22q3-4 6 0M18 30q6 6 12 0"/><path d="M35 26q3 5 0 6-3-1 0-6z" fill="#5b9fe0" stroke="none"/>',
  ),
  angry: face('#f58b73', '<path d="M14 17l7 4M34 17l-7 4M17 25v.5M31 25v.5M18 34q6-6 12 0"/>'),
  sad: face('#a9b9dc', '<path d="M17 22v1M31 22v1M18 34q6-6 12 0M14 17l5-2M34 17l-5-2"/>'),
  surprised: face(
    '#ffe08a',
    '<path d="M17 20v1M31 20v1M14 14q3-2 6 0M28 14q3-2 6 0"/><circle cx="24" cy="32" r="4" fill="#fff"/>',
  ),
  hopeful: face('#c9b6f2', '<path d="M17 17v6M14 20h6M31 17v6M28 20h6M17 30q7 6 14 0"/>'),
  lazy: face('#d6dcc0', '<path d="M13 22h8M27 22h8M20 32h8M36 9h5l-5 5h5" />'),
  cake: tile(
    '#f28fa5',
    '<path d="M11 36V25h26v11z"/><path d="M24 24v-6" stroke-width="3"/><circle cx="24" cy="13" r="2"/>',
  ),
  briefcase: tile(
    '#4f7fe0',
    '<rect x="10" y="18" width="28" height="18" rx="3"/><path d="M19 18v-5h10v5" fill="none" stroke-width="3"/>',
  ),
  rocket: tile('#7a6be0', '<path d="M24 9c8 7 8 15 4 22h-8c-4-7-4-15 4-22z"/><path d="M24 35v4" stroke-width="3"/>'),
  people: tile(
    '#33a48b',
    '<circle cx="18" cy="19" r="5"/><circle cx="31" cy="20" r="4"/><path d="M9 35c0-11 18-11 18 0zM29 35c0-4-1-6-2-8 5-2 12 0 12 8z"/>',
  ),
  present: tile(
    '#e0526e',
    '<path d="M11 19h26v6H11zM13 27h22v10H13z"/><path d="M24 19c-9 0-9-9-4-8 3 1 4 8 4 8s1-7 4-8c5-1 5 8-4 8z" fill="none" stroke-width="2.5"/><path d="M24 19v18" stroke="#e0526e" stroke-width="2.5"/>',
  ),
  podium: tile('#b06ae0', '<path d="M19 17h10v20H19zM10 25h8v12h-8zM30 28h8v9h-8z"/><circle cx="24" cy="11" r="2"/>'),
  coin: tile(
    '#e8a21c',
    '<circle cx="24" cy="24" r="12"/><path d="M24 17l7 7-7 7-7-7z" fill="#e8a21c" stroke="#e8a21c" stroke-width="1"/>',
  ),
  grain: tile(
    '#5fa845',
    '<path d="M24 40V20" fill="none" stroke-width="3"/><path d="M24 20c-5-4-4-9 0-12 4 3 5 8 0 12zM23 29c-6 0-9-4-9-8 5 0 9 3 9 8zM25 29c6 0 9-4 9-8-5 0-9 3-9 8zM23 38c-6 0-9-4-9-8 5 0 9 3 9 8zM25 38c6 0 9-4 9-8-5 0-9 3-9 8z"/>',
  ),
  bell: tile('#f0a33a', '<path d="M13 32c4-4 2-18 11-18s7 14 11 18z"/><path d="M22 37h4" stroke-width="3"/>'),
  rose: '<path d="M24 22v22M24 34c-7 0-9-4-10-7 6 0 9 2 10 7z" fill="#2fa36b" stroke="#2fa36b" stroke-width="3"/><path d="M12 8c4 0 5 2 6 3 1-4 4-6 6-7 2 1 5 3 6 7 1-1 2-3 6-3 0 12-4 18-12 18S12 20 12 8z" fill="#f0506e"/><path d="M18 11c1 5 5 8 12 0" fill="none" stroke="#fff" stroke-width="2"/>',
  coffee:
    '<path d="M9 18h26v10a12 12 0 0 1-12 12h-2A12 12 0 0 1 9 28z" fill="#b9794a"/><path d="M35 21h3a5 5 0 0 1 0 10h-4" fill="none" stroke="#b9794a" stroke-width="3"/><path d="M17 12c-3-3 3-4 0-8M26 12c-3-3 3-4 0-8" fill="none" stroke="#c9ccd8" stroke-width="3" stroke-linecap="round"/>',
  fire: '<path d="M25 4c2 10 14 13 13 26a14 14 0 0 1-28 0c0-6 4-9 6-14 2 3 3 4 4 6 5-4 5-11 5-18z" fill="#ff6a3d"/><path d="M24 24c1 5 7 6 6 12a6 6 0 0 1-12 0c0-5 5-6 6-12z" fill="#ffd166"/>',
  topic: tile('#1963ff', '<path d="M19 13l-3 22M32 13l-3 22M13 20h23M12 28h23" fill="none" stroke-width="3.5"/>'),
}

/** Small flags for the ends of lines. */
const flags = {
  top: ['#ff6a3d', '<path d="M24 7h24M36 22V12m-6 6l6-6 6 6" fill="none" stroke="#fff" stroke-width="3"/>'],
  choice: [
    '#e0a31f',
    '<path d="M36 5l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.1-5.9 3.1 1.2-6.5-4.8-4.6 6.600-.9z" fill="#fff"/>',
  ],
  hot: ['#ff5a4d', '<path d="M36 4c1 6 8 8 7 14a7 7 0 0 1-14 0c0-3 2-4 3-7l2 3c2-2 2-6 2-10z" fill="#fff"/>'],
  fresh: [
    '#2fa36b',
    '<path d="M36 24v-9m0 0c0-6-4-8-10-8 0 6 4 8 10 8zm0 2c0-5 3-7 9-7 0 5-3 7-9 7z" fill="#fff" stroke="#fff" stroke-width="1.5"/>',
  ],
} as const

/**
 * Only the table's own keys count: with the in operator, names such as "constructor" or "toString"
 * would be found on the prototype and end up as text in a picture. The type predicate narrows a
 * plain string to a key, which lets the callers index the table without a cast. Extract keeps the
 * string keys, since a predicate on a string can't promise numbers or symbols.
 */
const isOf = <Names extends object>(names: Names, name: string): name is Extract<keyof Names, string> =>
  Object.hasOwn(names, name)

/**
 * Taken from the keys of both tables, so a new entry is a valid name for signUrl at once, and a
 * removed one shows up as a type error where it is still used.
 */
export type Sign = keyof typeof signs | keyof typeof flags

/**
 * Takes any string and gives a whole SVG document, or undefined when neither table has the name,
 * which the caller has to handle. The name only picks an entry and is not written into the markup.
 * Signs are tried before flags, so a name in both tables would give the sign; at present they
 * share none.
 */
export function sign(name: string) {
  // Two pixels for each unit: 48 units become 96 pixels, and a tile's circle of radius 24 touches
  // all four edges.
  if (isOf(signs, name))
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="96" height="96">${signs[name]}</svg>`
  // After this line the name can only be a key of flags, which the lookup below relies on.
  if (!isOf(flags, name)) return undefined

  // A flag keeps its colour apart from its drawing, because the background is drawn here and not
  // by a helper such as tile.
  const [colour, drawing] = flags[name]
  // The rectangle comes first, since SVG paints in document order and it would otherwise cover the
  // drawing. Flags are wider than signs, 72 by 28 units, but have the same scale of two pixels a
  // unit. The namespace is needed because a picture loaded by its address is parsed as XML.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 28" width="144" height="56">
<rect width="72" height="28" rx="8" fill="${colour}"/>${drawing}</svg>`
}
