export interface ListPage<Item, Extra = unknown> {
  list?: readonly Item[] | null
  /** Whether more pages follow, or how many rows. */
  remain?: unknown
  extra?: Extra
}

/** Answers the page at a cursor, and the cursor of the next one. The first is 0. */
export type PageFetcher<Page, Cursor = number> = (cursor: Cursor | 0) => Promise<readonly [Page, Cursor]>

/** So many pages in a row may bring nothing. */
export const mostPages = 10

export interface FoundPage<Page, Cursor = number> {
  page: Page
  /** Of the page after it. */
  cursor: Cursor
  hasMore: boolean
}

export async function getPage<Page extends ListPage<unknown>, Cursor>(
  fetcher: PageFetcher<Page, Cursor>,
  cursor: Cursor | 0,
): Promise<FoundPage<Page, Cursor>> {
  const [page, next] = await fetcher(cursor)
  return { page, cursor: asNumber(next), hasMore: Number(page.remain) > 0 }
}

export const hasRows = ({ list }: ListPage<unknown>) => Boolean(list?.length)

/**
 * Servers leave out the rows that a member may not see, sometimes all of a page. Then the next one is asked for, but not
 * for ever: the last of too many has none either. What was said beside the missing rows holds for those that follow.
 */
export async function getFilledPage<Page extends ListPage<unknown>, Cursor = number>(
  fetcher: PageFetcher<Page, Cursor>,
  cursor: Cursor | 0,
): Promise<FoundPage<Page, Cursor>> {
  let found = await getPage(fetcher, cursor)
  for (let asked = 1; !hasRows(found.page) && found.hasMore && asked < mostPages; asked++) {
    const next = await getPage(fetcher, found.cursor)
    found = { ...next, page: { ...found.page, remain: undefined, ...next.page } }
  }
  return found
}

/** Some servers number their pages in text, and "1" + 1 is 11. Their longest ids are no numbers that a script can hold. */
const asNumber = <Cursor>(cursor: Cursor) =>
  Number.isSafeInteger(Number(cursor)) ? (Number(cursor) as Cursor) : cursor
