export interface ListPage<Item, Extra = unknown> {
  list?: readonly Item[] | null
  /** Whether more pages follow, or how many rows. */
  remain?: unknown
  extra?: Extra
}

/** Answers the page at a cursor, and the cursor of the next one. */
export type PageFetcher<Page> = (cursor: number) => Promise<readonly [Page, number]>

const mostPages = 5

export interface FilledPage<Page> {
  page: Page
  /** Of the page after it. */
  cursor: number
  hasMore: boolean
}

/**
 * Servers leave out the rows that a member may not see, sometimes all of a page. Then the next one is asked for, but not
 * for ever: after several without a row the list ends.
 */
export async function getFilledPage<Page extends ListPage<unknown>>(
  fetcher: PageFetcher<Page>,
  cursor: number,
): Promise<FilledPage<Page>> {
  for (let asked = 1; ; asked++) {
    const [page, next] = await fetcher(cursor)
    const isEmpty = !page.list?.length
    const hasMore = Number(page.remain) > 0 && !(isEmpty && asked === mostPages)
    cursor = asNumber(next)
    if (!isEmpty || !hasMore) return { page, cursor, hasMore }
  }
}

/** Some servers number their pages in text, and "1" + 1 is 11. Their longest ids are no numbers that a script can hold. */
const asNumber = (cursor: number) => (Number.isSafeInteger(Number(cursor)) ? Number(cursor) : cursor)
