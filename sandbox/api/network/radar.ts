/*
 * Serves the radar and the nest from one timeline of strangers, which is built anew for each
 * request that needs it. The handlers filter it by the wanted type, cut a page and mix in cards
 * that are not people. The radar puts its collection in before paging, so it takes up a place on a
 * page; the nest adds its guides after paging, so its first page can be longer than the page size.
 */
import { type Context, Hono } from 'hono'
import { serverPaths } from '@/page/network/data/serverPaths'
import type { RadarItem } from '@/page/network/radar/RadarItem'
import type { RadarTab } from '@/page/network/radar/radarTabKinds'
import type { TrendCardItem } from '@/page/network/trend/TrendCardItem'
import { friends } from '../../world/friends'
import { memberships } from '../../world/memberships'
import { matching } from '../../world/networkTags'
import { strangersTo } from '../../world/recommendations'
import { shownPositions } from '../../world/showcases'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { personCard } from './personCard'

/** People and news that the server picks. */
export const radar = new Hono<ApiEnv>().basePath('/open')

/**
 * In seconds, as is `publish_time`.
 */
const day = 86_400

/** Six a day, going back from when the world began. */
function timeline(c: Context<ApiEnv>): RadarItem[] {
  const { world, member } = c.var
  // The world keeps its start in milliseconds, the items tell time in seconds.
  const start = Math.floor(world.start / 1000)
  // Places 0 to 5 get the start itself and 6 to 11 one day less, so place 13 lies two days back
  // and the list runs from newest to oldest. Person 1108 gets `radar_id` 10108. Places 0, 4, 8 and
  // so on carry the text about a changed career.
  return strangersTo(member.id, friends(world).get(member.id) ?? new Set()).map((person, place) => ({
    ...personCard(c, person),
    type: 'person',
    radar_id: 9000 + person.id,
    publish_time: start - Math.floor(place / 6) * day,
    relation_identity_text: place % 4 === 0 ? '最近更新了工作经历' : undefined,
  }))
}

/**
 * The type serves as `radar_id` too, so two collections of one type in a list would share an id.
 * People without a picture are left out of `avatars` but still counted in `desc`. With nobody in
 * it the collection has no time.
 */
const collection = (people: RadarItem[], type: string, title: string, url: string): RadarItem => ({
  type,
  title,
  desc: `${people.length}位等你认识`,
  radar_id: type,
  avatars: people.flatMap(({ avatar }) => avatar || []),
  publish_time: people[0]?.publish_time,
  url,
})

/**
 * URLSearchParams escapes the Chinese text, which a plain template would put into the address as
 * it is.
 */
const tagRoute = (tag_type: string, tag_text: string) =>
  `vornkelto://rct?${new URLSearchParams({ component: 'NetworkTagDetail', tag_type, tag_text })}`

const tabs: RadarTab[] = [
  { text: '推荐', type: 'all', position_id: 'all' },
  { text: '同事', type: '同事', position_id: 'colleagues', dot: 1 },
  { text: '校友', type: '校友', position_id: 'alumni', selected: 0 },
]

radar.get('/contact/radar_v2/get_tab', c => ok(c, { tab_list: tabs }))
radar.get('/contact/radar_v2/get_enter', c =>
  ok(c, { title: '人脉雷达', desc: '今天有6位新发现', url: 'vornkelto://rct?component=NetworkRadar', red_dot: 1 }),
)

radar.get(serverPaths.radarPeople, c => {
  const { type = 'all', page = '0' } = c.var.params
  // `relations` is one joined line and a part of it is enough, so '同事' also finds people who have
  // only '前同事'.
  const people = timeline(c).filter(({ relations = '' }) => type === 'all' || relations.includes(type))
  const news = people.slice(0, 4)
  // The first four people stay in the list and are also summed up in the collection behind them,
  // so 30 people make 31 items. Because it is added before paging, `remain` counts it and nobody
  // is skipped or repeated at the edge of a page.
  const list =
    type === 'all'
      ? [
          ...news,
          collection(news, 'colleague_collection', '同事新动向', tagRoute('colleagues', '同事')),
          ...people.slice(4),
        ]
      : people
  const { items, remain } = pageOf(c, list, 10)
  const isPaying = memberships(c.var.world).get(c.var.member.id)?.mem_st === 1
  // People at places 6 to 9 of the filtered list. They go out only with page 0 of 'all'; otherwise
  // the field is undefined and missing from the JSON.
  const trends: TrendCardItem[] = people.slice(6, 10).map(({ id, name, avatar, position }) => ({
    type: 'radar',
    top: '新动向',
    middle: { icon: avatar, text: name },
    bottom: { text: position },
    uid: id,
    lock: id === 1108 && !isPaying,
    url: `vornkelto://rct?component=ContactDetail&uid=${id}&dstu=${id}`,
  }))
  return ok(c, { list: items, remain, trends: type === 'all' && page === '0' ? trends : undefined })
})

// Takes over the first two tabs of the radar and adds two of its own. The types are what the
// nest's list receives back: 'senior_hot_hiring' has a branch there, and 'spring_hr' shows
// everybody.
radar.get('/contact/radar_v5/get_tab', c =>
  ok(c, {
    tab_list: [
      ...tabs.slice(0, 2),
      { type: 'senior_hot_hiring', selected: 1 },
      { type: 'spring_hr', text: '互联网', sub_tab_list: [] },
    ],
    is_position: 1,
  }),
)
radar.get('/contact/radar_v5/get_discover_network_entry', c =>
  ok(c, { title: '发现人脉', desc: '看看谁在招人', url: 'vornkelto://rct?component=NetworkNest' }),
)
radar.get('/contact/radar_v5/get_key_category_entry', c => {
  // Counts over the whole timeline, not over a page.
  const { length } = matching('产品经理', timeline(c))
  return ok(c, {
    list: [
      { title: '高端热招', desc: '直接联系负责人', url: 'vornkelto://rct?component=NetworkNest' },
      { title: '产品经理', desc: `${length}位等你认识`, url: tagRoute('ai_tag', '产品经理') },
    ],
  })
})

radar.get(serverPaths.nestPeople, c => {
  const { type = 'all', sub_type = '', page = '0' } = c.var.params
  const people = timeline(c)
  if (type === 'senior_hot_hiring') {
    const isReferral = sub_type === 'referral'
    // A referral keeps everybody, with `hire` 0. Otherwise a shown position or an even id is
    // needed: 1108 passes by its id, 1113 only with a position.
    const hiring = people
      .filter(({ id }) => isReferral || shownPositions(c.var.world, Number(id)).length > 0 || Number(id) % 2 === 0)
      .map(person => ({ ...person, hire: isReferral ? 0 : 1 }))
    const { items, remain } = pageOf(c, hiring, 10)
    return ok(c, { list: items, remain })
  }
  const found = people.filter(({ relations = '' }) => ['all', 'spring_hr'].includes(type) || relations.includes(type))
  const { items, remain } = pageOf(c, found, 10)
  const guides: RadarItem[] = [
    { type: 'sub_tab_guide_card', title: '有人在招高端职位', desc: '直接联系负责人', tab_type: 'senior_hot_hiring' },
    { type: 'member_guide', guide: { text: '优先看到新发现的人' } },
  ]
  // The guides stand behind the third item of the first page, so ten items become twelve. `remain`
  // counts only people, as the guides never went through paging.
  return ok(c, {
    list: page === '0' && type === 'all' ? [...items.slice(0, 3), ...guides, ...items.slice(3)] : items,
    remain,
  })
})
