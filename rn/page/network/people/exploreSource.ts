/*
 * Builds the PeopleSource of a tab: the tab's name goes into the request and the records and picks
 * the empty text, while ask fetches one page of up to 20 and turns the reply into a PeoplePage for
 * PeopleListStore.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { flag, id, listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { appendParams } from '@/core/util/urls'
import { type ExploreTab, exploreConf } from '@/page/network/people/exploreConf'
import type { PeopleSource } from '@/page/network/people/PeopleSource'
import { contactCardData } from '@/page/record/person/ContactCardData'

const reply = record({
  data: record({
    cards: listOf(record({ card: contactCardData, cmf_count: number }, 'card')),
    more: flag,
    recid: id,
  }),
})

/** The tabs beside 推荐: people who share something with the member. */
export const exploreSource = (tab: ExploreTab): PeopleSource => ({
  tab,
  from: `nofr_${tab}`,
  empty: exploreConf[tab],
  tracksScrolling: tab === 'colleagues' || tab === 'schoolmates',

  async ask(page, { showsActiveTimes, recid, cardAbValue, isNetworkNewTag }) {
    // Switches go as 0 or 1: with showsActiveTimes, need_active_time is 1 and time_limit 3600,
    // otherwise both are 0.
    const path = appendParams('sdk/contact/explore_load_more', {
      page,
      count: 20,
      type: tab,
      flag: 1,
      recid,
      nocache: 0,
      need_active_time: Number(showsActiveTimes),
      time_limit: showsActiveTimes ? 3600 : 0,
      card_info_type: number(cardAbValue) ?? 0,
      New_Connection_Label: Number(isNetworkNewTag ?? false),
    })
    const { data = {} } = await kel_get(path, null, AppConfig.node).then(readAs(reply))
    // The reply names recid once for the page, so each row gets a copy. Without data the list is
    // empty and remain is false.
    return { list: (data.cards ?? []).map(row => ({ ...row, recid: data.recid })), remain: Boolean(data.more) }
  },
})
