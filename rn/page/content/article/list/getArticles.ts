import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { articlePaths } from '@/page/content/article/articlePaths'
import { headlineFeedItem } from '@/page/content/article/list/HeadlineFeedItem'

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
