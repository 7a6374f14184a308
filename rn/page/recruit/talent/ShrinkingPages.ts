/** Requests after which rows may leave. One that failed may have reached the server all the same. */
interface ChangesOnWay {
  begun: number
  failed: number
  running: ReadonlySet<Promise<unknown>>
}

const none: ChangesOnWay = { begun: 0, failed: 0, running: new Set() }
const mostTries = 3

/**
 * The pages of a list that gets shorter while it is read. Whoever leaves it lets all others move up on the server: the next
 * page begins that much earlier, and brings some once more. Only the first page is asked for while a change is on its way.
 */
export class ShrinkingPages {
  private left = 0
  private told = 0
  private readonly failedBefore: number

  constructor(
    private readonly size: number,
    private readonly onWay = () => none,
  ) {
    this.failedBefore = onWay().failed
  }

  /** So many of the loaded rows are gone from the server's list too. With 0 it was somebody else in that list. */
  readonly leave = (rows: number) => {
    this.left += rows
    this.told += 1
  }

  /** Answers as the fetcher of `usePagedList` does. A cursor counts the rows before the page, and all who have left. */
  async ask<Page>(cursor: number, fetch: (page: number) => Promise<Page>) {
    for (let tries = 1; ; tries++) {
      while (cursor > 0 && this.onWay().running.size > 0) await Promise.all(this.onWay().running)
      const { gone, changes, size } = this
      const page = Math.max(0, Math.floor((cursor - gone) / size))
      const answer = await fetch(page)
      // Who has left meanwhile may have moved up this page already.
      if (changes === this.changes || tries === mostTries) return [answer, (page + 1) * size + gone] as const
    }
  }

  /** The same where the server tells how long the whole list is. */
  askCounted<Page extends { total?: number }>(cursor: number, fetch: (page: number) => Promise<Page>) {
    return this.ask(cursor, async page => {
      const found = await fetch(page)
      return { ...found, remain: (found.total ?? 0) - (page + 1) * this.size }
    })
  }

  private get gone() {
    return this.left + this.onWay().failed - this.failedBefore
  }

  private get changes() {
    return this.told + this.onWay().begun
  }
}
