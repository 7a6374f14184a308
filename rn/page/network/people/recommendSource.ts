/*
 * Turns the server's recommendations into pages for a people list, through two sources that share
 * one request and one reading of its reply. The tab's source sends what it knows of the member and
 * the look, and can end the list early; the plain one takes nothing but `recid` from the query.
 * Either way each card carries the `recid` of the reply it came with.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { getResourceUri } from '@/core/share/getResourceUri'
import { ping_catch_error } from '@/core/tracking/ping'
import { EXPOSURE_CHANNEL } from '@/core/tracking/pingback'
import { appendParams } from '@/core/util/urls'
import type { PeoplePage, PeopleSource } from '@/page/network/people/PeopleSource'
import { contactCardData } from '@/page/record/person/ContactCardData'
import nobody from '@/resource/kit/state/nobody.png'

/**
 * `tag_text` is named as the field a tag cannot do without, so a tag with empty or missing words
 * is dropped.
 */
const reply = record({
  contacts: listOf(contactCardData),
  recid: id,
  remain: flag,
  rec_tags: listOf(record({ tag_type: text, tag_text: filledText, query_param: text, tag_tip: text }, 'tag_text')),
})

const empty = { emptyTipsOne: '暂未找到可以推荐的人脉', imgSrc: getResourceUri({ url: nobody }) }

/** A page of the people whom the server recommends. */
async function askRecommended(query: object): Promise<PeoplePage> {
  // A reply without `contacts` gives an empty page, and one without `remain` ends the list.
  const path = appendParams('sdk/contact/rec_frs', query)
  const { contacts = [], recid, remain, rec_tags } = await kel_get(path, null, AppConfig.node).then(readAs(reply))
  return { list: contacts.map(card => ({ card, recid, cmf_count: card.cmf })), remain: Boolean(remain), rec_tags }
}

/** Tab 推荐. */
export const recommendSource: PeopleSource = {
  tab: 'recommend',
  from: EXPOSURE_CHANNEL.NETWORK_RECOMMEND,
  empty,
  saysEmptyBelow: true,

  async ask(page, { showsActiveTimes, recid, fr, isTabV7, cardAbValue, isNetworkNewTag, maxPages = Infinity }) {
    const answer = await askRecommended({
      page,
      count: 10,
      use_new_api: true,
      flag: 1,
      recid,
      tab2_network_recommend: 1,
      from: isTabV7 ? 'network_tab_rec' : '',
      need_active_time: Number(showsActiveTimes),
      time_limit: showsActiveTimes ? 3600 : 0,
      New_Connection_Label: Number(isNetworkNewTag ?? false),
      card_info_type: number(cardAbValue) ?? 0,
      nocache: 0,
      fr,
    })
    // Pages count from 0: with `maxPages` 3, page 2 gives 3 < 3 and is the last, even if the
    // server has more. Without a limit the server alone decides.
    return { ...answer, remain: answer.remain && page + 1 < maxPages }
  },
}

/** The same people on a page of their own, which knows nothing of the tab. */
export const plainSource: PeopleSource = {
  tab: 'recommend',
  from: 'NetworkRecommendList',
  empty,
  saysEmptyBelow: true,
  isFixed: true,
  ask: (page, { recid }) => askRecommended({ page, count: 10, use_new_api: true, flag: 1, recid }),
  trackFailure: e => ping_catch_error({ e, error_from: 'ContactDetail loadData basic' }),
}
