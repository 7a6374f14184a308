interface Slot<Row> {
  row: Row
  /** After how many comments the row stands. */
  afterCommentCount: number
}

interface Parts<Row> {
  comments: readonly Row[]
  slots?: readonly Slot<Row>[]
  trailingRows?: readonly Row[]
  isComment: (row: Row) => boolean
}

/** The rows of a comment section: comments, and between them ads, guides and rows of the page's own. */
export function buildCommentSection<Row>({ comments, slots = [], trailingRows = [], isComment }: Parts<Row>) {
  const data: Row[] = []
  const commentIndexByRowIndex: (number | null)[] = []
  let commentCount = 0
  const add = (row: Row, index: number | null = null) => {
    data.push(row)
    commentIndexByRowIndex.push(index)
  }
  const addSlots = () => {
    for (const { row, afterCommentCount } of slots) if (afterCommentCount === commentCount) add(row)
  }

  addSlots()
  for (const row of comments) {
    if (isComment(row)) {
      add(row, commentCount)
      commentCount += 1
      addSlots()
    } else add(row)
  }
  for (const row of trailingRows) add(row)
  return { data, commentCount, commentIndexByRowIndex }
}
