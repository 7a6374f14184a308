/**
 * The pages of a list that gets shorter while it is read. Whoever leaves it lets all others move up: the next page begins
 * that much earlier, and brings some once more.
 */
export class ShrinkingPages {
  private left = 0

  constructor(private readonly size: number) {}

  /** So many of the loaded rows are gone from the server's list too. */
  readonly leave = (rows: number) => {
    this.left += rows
  }

  /** Answers as the fetcher of `usePagedList` does. */
  async ask<Page>(cursor: number, fetch: (page: number) => Promise<Page>) {
    const { left, size } = this
    const page = Math.max(0, Math.floor((cursor * size - left) / size))
    const answer = await fetch(page)
    // Those who leave meanwhile count for the page after this one.
    this.left -= left
    return [answer, page + 1] as const
  }
}
