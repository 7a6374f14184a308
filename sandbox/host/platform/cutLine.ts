interface Piece {
  /** A text, or the box of a picture, which counts as one character. */
  node: Text | HTMLElement
  characters: readonly string[]
}

/** The texts that are cut, with all that belongs in them. One that reads otherwise by now was drawn anew. */
const cuts = new WeakMap<Text, { whole: string; shown: string }>()

/** Shows as much of a line as has room, without its start or its middle. */
export function cutLine(line: HTMLElement, mode: 'head' | 'middle') {
  const pieces = piecesOf(line)
  const length = pieces.reduce((sum, { characters }) => sum + characters.length, 0)
  const fits = (kept: number) => {
    const start = mode === 'head' ? 0 : Math.ceil(kept / 2)
    leaveOut(pieces, start, length - (kept - start))
    return line.scrollWidth <= line.clientWidth
  }
  if (fits(length)) return

  let [few, many] = [0, length]
  while (many - few > 1) {
    const kept = (few + many) >> 1
    if (fits(kept)) few = kept
    else many = kept
  }
  fits(few)
}

/** In their order. Runs are spans within the line. */
const piecesOf = (parent: Node): Piece[] =>
  Array.from(parent.childNodes).flatMap((node): Piece | Piece[] => {
    if (node instanceof HTMLDivElement) return { node, characters: [' '] }
    if (!(node instanceof Text)) return piecesOf(node)
    const cut = cuts.get(node)
    return { node, characters: Array.from(cut?.shown === node.data ? cut.whole : node.data) }
  })

function leaveOut(pieces: readonly Piece[], start: number, end: number) {
  let at = 0
  let mark = '…'
  for (const { node, characters } of pieces) {
    const before = characters.slice(0, Math.max(0, start - at))
    const after = characters.slice(Math.max(before.length, end - at))
    const isCut = before.length + after.length < characters.length
    at += characters.length
    if (node instanceof HTMLElement) {
      node.style.display = isCut ? 'none' : ''
      continue
    }
    const whole = characters.join('')
    const shown = isCut ? [...before, mark, ...after].join('') : whole
    if (isCut) mark = ''
    cuts.set(node, { whole, shown })
    // Each writing, even of the same words, has the line laid out again.
    if (node.data !== shown) node.data = shown
  }
}
