/*
 * Picks one of two destinations for a member's articles: the app's RecommendList screen where the
 * host has open_schema, otherwise the article/list node page, which is the only one to receive
 * title and queries.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'

interface Options {
  uid: string | number
  title?: string
  queries?: object
}

/** Opens the articles of a member. */
export function openArticles({ uid, title, queries }: Options) {
  if (KeltoNative.open_schema) openSchema(currentPage, screenRoute('RecommendList', { recomm_id: uid, tab: 'column' }))
  else openNodePage('article/list', { ...queries, uid }, { title })
}
