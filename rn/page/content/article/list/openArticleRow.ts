import { AppConfig } from '@/core/config/AppConfig'
import { openSchema, openWebPage } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'
import type { ArticleRecommender, HeadlineFeedItem } from '@/page/content/article/list/HeadlineFeedItem'

export const isGold = ({ rec_user_level }: ArticleRecommender) => (rec_user_level === 'gold' ? 1 : 0)

/** The page of the article shows whose recommendation led there. */
const recommenderFields = (person: ArticleRecommender) =>
  person.name
    ? {
        recomm_id: person.uid,
        recomm_name: person.name,
        recomm_avatar: person.src,
        recomm_position: person.position,
        recomm_memst: person.mem_st,
        recomm_memid: person.mem_id,
        recomm_judge: person.judge,
        good_rec: isGold(person),
      }
    : {}

type Opening = { web: string } | { route: string }

/** Where a row leads: to an article, or to what stands in its place. */
export function openingOf({ fid, efid, feed = {} }: HeadlineFeedItem, from: string): Opening {
  const { type, ads_label, promotion_type, prefix_type, out_link, target, data_id, rec_info } = feed
  const isPromoted = ads_label === 1 && promotion_type === 5
  if (out_link && (isPromoted || type === 52)) return { web: out_link }
  if (target) return { route: target }
  if (prefix_type === 3) return { web: appendParams(`${AppConfig.node}article/topic`, { id: data_id, from }) }

  const fr = from === 'headline' ? 'list' : from
  const { peer_rec = {} } = rec_info ?? {}
  const query = { fid, efid, from: fr, fr, rec_uid: peer_rec.uid ?? '', ...recommenderFields(peer_rec) }
  return { route: screenRoute('HeadLineDetail', query) }
}

export function openArticleRow(context: PageContextValue, item: HeadlineFeedItem, from: string) {
  const opening = openingOf(item, from)
  if ('web' in opening) openWebPage(opening.web, '查看全文', false, '')
  else openSchema(context, opening.route)
}
