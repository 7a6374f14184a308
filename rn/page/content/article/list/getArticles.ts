import type { Follow } from '@/core/list/Follow'
import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { articlePaths } from '@/page/content/article/articlePaths'
import { type HeadlineFeedItem, headlineFeedItem } from '@/page/content/article/list/HeadlineFeedItem'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'

export interface ArticlesOf {
  /** Whose articles. Without one, what the member may like to read. */
  recomm_id?: string
  /** What they have written, or what they recommend. */
  tab?: 'column' | 'recomm'
}

export async function getArticles(page: number, whose: ArticlesOf) {
  const reply = await kel_get(articlePaths.list, { ...whose, page })
  return [readAs(record({ list: listOf(headlineFeedItem), remain: number }))(reply), page + 1] as const
}

/** Somebody comments on an article while it stands in a list. */
export const followArticles: Follow<HeadlineFeedItem> = change =>
  feedActionChanged.hear(({ fid, comment_count }) =>
    change(items => {
      for (const { feed } of items.filter(item => isSameId(item.fid, fid)))
        if (feed && comment_count !== undefined) changeRecord(feed, () => (feed.total_cnt = comment_count))
    }),
  )
