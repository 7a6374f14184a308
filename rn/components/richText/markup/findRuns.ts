interface WrittenRun {
  start: number
  end: number
  /** What the opening tag holds after its name. */
  tag: string
  content: string
}

/** The runs of a marked text as they stand there. What is never closed is no run. */
export function findRuns(text: string): WrittenRun[] {
  const runs: WrittenRun[] = []
  const closing = /<\/dref\s*>/gi
  const openings = Array.from(text.matchAll(/<dref(?!\w)/gi), ({ index }) => index)

  for (const [index, start] of openings.entries()) {
    if (start < closing.lastIndex) continue
    // A tag ends before the next one begins: so each character is looked at once, however many stay open.
    const tag = readTag(text.slice(start + '<dref'.length, openings[index + 1]))
    if (tag === undefined) continue

    const contentStart = start + '<dref>'.length + tag.length
    closing.lastIndex = contentStart
    const close = closing.exec(text)
    if (!close) break
    runs.push({ start, end: closing.lastIndex, tag, content: text.slice(contentStart, close.index) })
  }
  return runs
}

/** What stands before the `>` of the tag. A value in quotes may hold further ones. */
function readTag(rest: string) {
  const marks = /=\s*(["'])|>/g
  for (let mark = marks.exec(rest); mark; mark = marks.exec(rest)) {
    const [, quote] = mark
    if (!quote) return rest.slice(0, mark.index)
    const closed = rest.indexOf(quote, marks.lastIndex)
    if (closed > 0) marks.lastIndex = closed + 1
  }
  return undefined
}
