/*
 * Answers what the tag pages ask: who stands under a tag, what is trending, which tags are
 * favourites and what a membership unlocks. Lists of people begin with strangers, are narrowed by
 * relation or by text and are then paged. Favourites and demands are written to the world, so
 * later requests find them there.
 */
import { type Context, Hono } from 'hono'
import { serverPaths } from '@/page/network/data/serverPaths'
import type { TrendCardItem } from '@/page/network/trend/TrendCardItem'
import { friends } from '../../world/friends'
import { memberships } from '../../world/memberships'
import { aiTagCategories, demands, favoriteTags, matching } from '../../world/networkTags'
import { strangersTo } from '../../world/recommendations'
import { employerOf } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { companyUrl, sceneUrl } from '../pictures/urls'
import { viewedPerson } from '../profile/basic'
import { ApiError, ok } from '../reply'
import { personCard } from './personCard'

/** People by what they do, know and like. */
export const networkTags = new Hono<ApiEnv>().basePath('/open')

/**
 * Friends are left out here, so no list or count below includes them. The relations text that the
 * filters read comes with the card.
 */
const strangers = (c: Context<ApiEnv>) => {
  const { world, member } = c.var
  return strangersTo(member.id, friends(world).get(member.id) ?? new Set()).map(person => personCard(c, person))
}

/** Of some kinds it counts what joins the two. */
const relationOf: Partial<Record<string, string>> = {
  colleagues: '同事',
  same_company: '同事',
  company: '同事',
  schoolmates: '校友',
  alumni: '校友',
  school: '校友',
  hometown: '同乡',
  major: '同行',
}

/**
 * A kind found in relationOf is filtered by the relation alone, and tag_text plays no part; for
 * other kinds the text decides through matching. As the relation may be a part of the text, 同事
 * finds 前同事 too.
 */
function peopleOfTag(c: Context<ApiEnv>) {
  const { tag_type = '', tag_text = '' } = c.var.params
  const relation = relationOf[tag_type]
  const found = relation
    ? strangers(c).filter(({ relations }) => relations.includes(relation))
    : matching(tag_text, strangers(c))
  // Gives a demand to the second, seventh and twelfth card and so on. The spread makes a new card
  // and leaves the one found unchanged.
  return found.map((card, place) => (place % 5 === 1 ? { ...card, one_word_demand: '想找人聊聊新方向' } : card))
}

const day = 86_400_000

networkTags.get(serverPaths.tagPeople, c => {
  const all = peopleOfTag(c)
  // The fixed size of 10 takes the place of the count parameter, which pageOf would read
  // otherwise.
  const { items, remain } = pageOf(c, all, 10)
  // One day before the start of the world, turned from milliseconds into whole seconds:
  // 1_700_000_000_000 gives 1_699_913_600.
  const last_visit_time = Math.floor((c.var.world.start - day) / 1000)
  return ok(c, { contacts: items, remain, total: all.length, new_cnt: Math.min(3, all.length), last_visit_time })
})

networkTags.get(serverPaths.tagNewcomers, c => {
  // The cut to three comes before paging, which keeps the newcomers in step with new_cnt above.
  const { items, remain } = pageOf(c, peopleOfTag(c).slice(0, 3), 10)
  return ok(c, { contacts: items, remain })
})

networkTags.get(serverPaths.tagSearch, c => {
  const { word = '' } = c.var.params
  // Joined by spaces, the three fields are searched as one text. An empty word is part of every
  // text and so finds everybody.
  const found = strangers(c).filter(({ name, company, position }) => `${name} ${company} ${position}`.includes(word))
  const { items, remain } = pageOf(c, found, 10)
  return ok(c, { contacts: items, remain })
})

const tagRoute = (tag_type: string, tag_text: string) =>
  `vornkelto://rct?${new URLSearchParams({ component: 'NetworkTagDetail', tag_type, tag_text, from: 'trend' })}`

networkTags.get(serverPaths.tagTrends, c => {
  const all = strangers(c)
  // Splits the text to compare whole entries, so a former colleague is not counted as a present
  // one. The page behind the link filters more loosely, and may list more people than the card
  // counts.
  const related = (relation: string) => all.filter(({ relations }) => relations.split('，').includes(relation))
  const faces = (cards: typeof all) => cards.slice(0, 4).map(({ avatar }) => avatar)
  const peers = related('同行')
  const former = related('前同事')
  const alumni = related('校友')
  const list: TrendCardItem[] = [
    {
      type: 'number',
      top: '同行新增',
      middle: String(peers.length),
      bottom: { text: '看看是谁' },
      url: tagRoute('major', '同行'),
    },
    {
      type: 'logo_corner',
      top: '热招',
      middle: { icon: companyUrl(302), title: '盐粒音画', text: '新开了音频算法团队' },
      bottom: { text: '认识团队的人' },
      url: tagRoute('ai_tag', '音频算法'),
    },
    {
      type: 'avatars_corner',
      top: '刚刚加入',
      middle: { icon_list: ['', ...faces(former)], text: `${former.length}位前同事来到栖栖` },
      bottom: { text: '打个招呼' },
      url: tagRoute('colleagues', '同事和前同事'),
    },
    {
      type: 'avatars',
      top: '你的校友',
      middle: { icon_list: faces(alumni), text: `${alumni.length}位等你认识` },
      bottom: { text: '看看校友' },
      url: tagRoute('alumni', c.var.member.school),
    },
    {
      type: 'banner',
      banner_url: sceneUrl('sea', 3),
      industry_text: '互联网行业 · 本周人脉动向',
      from_tag_type: 'major',
      url: tagRoute('major', '互联网'),
    },
  ]
  // Without a job nobody knows which trends matter.
  const lacksJob = !c.var.member.company
  return ok(
    c,
    lacksJob
      ? { guide_text: '补充工作经历，查看同行动向', guide_url: 'vornkelto://rct?component=EditWorkExp' }
      : { list },
  )
})

/**
 * Looking up and adding build the same key, so a favourite is found again just when member, kind
 * and text all agree.
 */
const favoriteKey = ({ var: { member, params } }: Context<ApiEnv>) =>
  `${member.id} ${params.tag_type} ${params.tag_text}`

networkTags.get('/contact/v5/rec/get_is_favorite_tag', c =>
  ok(c, { favorite_id: favoriteTags(c.var.world).get(favoriteKey(c)) ?? 0 }),
)
networkTags.get('/contact/v5/rec/add_favorite_tag', c => {
  const tags = favoriteTags(c.var.world)
  // One more than the highest id in use: ids 1 and 4 give 5, and without favourites the first is
  // 1. Adding a tag again replaces its id.
  const favorite_id = Math.max(0, ...tags.values()) + 1
  tags.set(favoriteKey(c), favorite_id)
  return ok(c, { favorite_id })
})
networkTags.get('/contact/v5/rec/remove_favorite_tag', c => {
  const tags = favoriteTags(c.var.world)
  // The map is keyed by tag but the request knows the id, hence the walk through all entries. The
  // id is made a string because parameters are text.
  for (const [key, id] of tags) if (String(id) === c.var.params.favorite_id) tags.delete(key)
  return ok(c)
})

networkTags.get('/contact/v5/rec/get_recommend_tag_list', c => {
  const { world, member, params } = c.var
  const employer = employerOf(world, member)
  // The tag being looked at is not recommended again. The tips go by place after this filter, so
  // the first two that remain get one and the others have undefined.
  const found = ['独立插画师', '增长', '供应链', '手冲咖啡', '商务拓展'].filter(text => text !== params.tag_text)
  return ok(c, {
    recommend_tag_list: [
      ...(employer ? [{ tag_type: 'same_company', tag_text: employer }] : []),
      { tag_type: 'alumni', tag_text: member.school },
      ...found.map((tag_text, place) => ({ tag_type: 'ai_tag', tag_text, tag_tip: ['新', '热'][place] })),
    ],
  })
})

networkTags.get('/contact/v5/rec/unlock_tag_page_user', c => {
  const { world, member } = c.var
  const { id } = viewedPerson(c, c.var.params.uid2)
  // Here ret 0 means unlocked, with a token such as unlocked-12 for person 12. The member banner
  // further down uses 0 for those who do not pay.
  const isPaying = memberships(world).get(member.id)?.mem_st === 1
  return ok(c, isPaying ? { ret: 0, trackable_token: `unlocked-${id}` } : { ret: 1 })
})

networkTags.get('/contact/ai_tag/get_all_ai_tag_category_list', c => ok(c, { list: Object.keys(aiTagCategories) }))

networkTags.get('/contact/ai_tag/get_all_ai_tag_list_for_category', c => {
  const list = aiTagCategories[c.var.params.category ?? '']
  if (!list) throw new ApiError(404, '该分类不存在')
  return ok(c, { list })
})

networkTags.get('/contact/ai_tag/add_user_customize_ai_tag_v3', c => {
  const { one_word_demand = '', tag_text_list_str = '', customize_tag_text_list_str = '' } = c.var.params
  if (one_word_demand.includes('违规')) return ok(c, { ret: 1, err_msg: '内容不符合规范，请修改' })
  // The filter removes the empty pieces that joining leaves: "a,b" and "" become "a,b," and then
  // two tags.
  const tags = `${tag_text_list_str},${customize_tag_text_list_str}`.split(',').filter(Boolean)
  // push returns the new length, so the first demand has id 1 and each later one the next number.
  const one_word_demand_id = demands(c.var.world).push({ member: c.var.member.id, text: one_word_demand, tags })
  return ok(c, { ret: 0, one_word_demand_id })
})

networkTags.get('/contact/ai_tag/get_ai_tag_member_banner', c => {
  const isPaying = memberships(c.var.world).get(c.var.member.id)?.mem_st === 1
  return ok(
    c,
    isPaying ? { ret: 1 } : { ret: 0, banner_info: { title: '开通会员，优先联系对的人', button_text: '去看看' } },
  )
})
