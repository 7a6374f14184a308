/*
 * Serves the list of articles, which can be narrowed to one author or one recommender. Rows are
 * filtered first, then paged, then filled with the cards of the people they name. On the first
 * page of the full list a marker goes in to separate the new articles from those already read.
 */
import { type Context, Hono } from 'hono'
import { articlePaths } from '@/page/content/article/articlePaths'
import { articleRows } from '../../world/articleRows'
import { type Person, people } from '../../world/people'
import { unwantedOf } from '../../world/posts/ownLists'
import { everyPost } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

/** Articles in lists. */
export const articleLists = new Hono<ApiEnv>().basePath('/open')

/** So many are new since the member read last. */
const newOnes = 3

articleLists.get(`/${articlePaths.list}`, c => {
  const { world, member, params } = c.var
  const { recomm_id, tab } = params
  const posts = new Set(everyPost(world).map(({ id }) => id))
  // Ids above 54000 need no post behind them; the others vanish from the list once their post is
  // gone. Those the member does not want are left out in both cases.
  const isThere = (fid: number) => (fid > 54000 || posts.has(fid)) && !unwantedOf(world, member.id).has(fid)
  // Under the tab 'recomm' the id means who recommended the article, otherwise who wrote it.
  // Compared as strings, since parameters are strings.
  const whose = (row: (typeof articleRows)[number]) => String(tab === 'recomm' ? row.recommendedBy : row.by)
  const rows = articleRows.filter(row => isThere(row.fid) && (!recomm_id || whose(row) === recomm_id))

  const { items, remain, page } = pageOf(c, rows)
  const list: object[] = items.map(({ fid, by, recommendedBy, isFriend, feed }) => ({
    fid,
    efid: `e${fid}`,
    feed: {
      ...feed,
      rec_info: {
        ...feed.rec_info,
        peer_rec: recommendedBy && {
          ...personOf(c, recommendedBy),
          rec_num: 3,
          rec_user_level: 'gold',
          egroup: isFriend ? 'friend1' : '',
        },
        column: { ...personOf(c, by), is_column: feed.type !== 33 && !feed.out_link && !feed.target },
      },
    },
  }))
  // The marker is put in after paging, so it takes no row's place: ten articles become eleven
  // entries, the marker fourth. With three rows or fewer nothing would follow it, so it is left
  // out.
  if (!recomm_id && Number(page) === 0 && list.length > newOnes)
    list.splice(newOnes, 0, { feed: { minutes: 30, hours: 0.5 } })
  return ok(c, { list, remain })
})

function personOf(c: Context<ApiEnv>, id: number) {
  const { world, member } = c.var
  // The card's `id` and `avatar` go out as `uid` and `src`. The id must belong to a known person,
  // as the cast skips that check.
  const { id: uid, avatar: src, ...card } = contactCard(people(world).get(id) as Person, world, member.id)
  return { ...card, uid, src }
}
