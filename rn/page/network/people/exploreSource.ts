import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { flag, id, listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'
import { contactCardData } from '@/page/network/ContactCardData'
import type { NetworkRecommendTabKey } from '@/page/network/networkTabs'
import type { PeopleSource } from '@/page/network/people/PeopleSource'

const reply = record({
  data: record({
    cards: listOf(record({ card: contactCardData, cmf_count: number }, 'card')),
    more: flag,
    recid: id,
  }),
})

type ExploreTab = Exclude<NetworkRecommendTabKey, 'recommend'>

/** What each tab says when it has nobody. */
const emptyTips: Record<ExploreTab, PeopleSource['emptyTips']> = {
  colleagues: ['暂未找到同事／前同事', '请尝试将公司名称改为标准名称，或邀请你的同事加入栖栖'],
  major: ['暂未找到同行', '请尝试将行业名称改为标准名称，或邀请你的同行加入栖栖'],
  hometown: ['暂未找到老乡', '邀请你的老乡加入栖栖'],
  schoolmates: ['暂未找到校友', '请尝试将学校名称改为标准名称，或邀请你的校友加入栖栖'],
  newuser: ['暂未找到新人人脉'],
  elite_network: ['暂未找到优选人脉'],
}

const tracksScrolling = ['colleagues', 'schoolmates']

/** The tabs beside 推荐: people who share something with the member. */
export const exploreSource = (tab: ExploreTab): PeopleSource => ({
  tab,
  from: `nofr_${tab}`,
  emptyTips: emptyTips[tab],

  async ask(page, { showsActiveTimes, recid, cardAbValue, isNetworkNewTag }) {
    const path = appendParams('sdk/contact/explore_load_more', {
      page,
      count: 20,
      type: tab,
      flag: 1,
      recid,
      nocache: 0,
      need_active_time: Number(showsActiveTimes),
      time_limit: showsActiveTimes ? 3600 : 0,
      card_info_type: Number(cardAbValue ?? 0),
      New_Connection_Label: Number(isNetworkNewTag ?? false),
    })
    const { data = {} } = await kel_get(path, null, AppConfig.node).then(readAs(reply))
    return { list: (data.cards ?? []).map(row => ({ ...row, recid: data.recid })), remain: Boolean(data.more) }
  },

  onPage(page, rows, { showComplete, req }) {
    const track = (action: string, fields?: object) => ping('network_dist2_list', { action, tab, ...fields })
    if (page === 0) {
      const type = showComplete ? 'lack_infomation' : rows.length > 0 ? 'normal' : 'no_data'
      track('tab_render', { type, req })
    }
    if (page === 1 && tracksScrolling.includes(tab)) track('scroll')
  },
})
