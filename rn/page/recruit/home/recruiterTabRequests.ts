import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { jobBanner } from '@/page/job/list/JobListBannerCard'
import { serverPaths } from '@/page/recruit/serverPaths'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const uiV6 = () => compareVersionV6(currentPage.auth_info.version)

const entrance = record(
  {
    type: filledText,
    title: filledText,
    /** Where it leads. */
    schema: filledText,
    badge: asItCame<number | string | null>(),
    dot: asItCame<number | string | null>(),
  },
  'title',
  'schema',
)
/** A way from the older face of the tab, and what is new there. */
export interface RecruiterGalleryEntrance extends Shaped<typeof entrance> {}

export const fetchGalleryEntrances = async (): Promise<readonly RecruiterGalleryEntrance[]> =>
  readAs(record({ items: listOf(entrance) }))(
    await workbenchGet('sdk/jobs/recruiterTabEntranceGalleryConfig', { uiV6: uiV6() }),
  ).items ?? []

export const fetchRecruiterBanner = async () =>
  readAs(record({ banner: jobBanner }))(
    await workbenchGet('sdk/jobs/recruiter/banner', { uiV6: uiV6(), jobs_rn_version: '20211021' }),
  ).banner

const signals = record({
  is_show: flag,
  data: listOf(asItCame<unknown>()),
  unread_ddid_tsid_cnt: number,
  all_cnt: number,
})

/** Talents who have shown that they may be open to an offer. */
export async function fetchTalentSignals() {
  const reply = await workbenchGet('sdk/jobs/talent/v3/talent_signal/banner', { fr: 'talent_signal_banner' })
  const { is_show, data, unread_ddid_tsid_cnt, all_cnt } = readAs(signals)(reply)
  return { isShow: Boolean(is_show), list: data ?? [], unreadBadge: unread_ddid_tsid_cnt ?? 0, allCnt: all_cnt ?? 0 }
}
export type TalentSignals = Awaited<ReturnType<typeof fetchTalentSignals>>

const keyword = record({ show_text: filledText, tag_url: text }, 'show_text')
/** A word that others search for. What the server says besides goes into records. */
export interface SearchKeyword extends Shaped<typeof keyword> {}
const hotWord = record({ show_text: filledText }, 'show_text')
/** A word below the search bar: a text, or a record with one. */
export type HotWord = SearchKeyword | string

export const fetchSearchKeywords = async () =>
  readAs(
    record({
      keywords: listOf(keyword),
      hotwords: listOf<HotWord>(value => (typeof value === 'string' ? filledText(value) : hotWord(value))),
    }),
  )(await workbenchGet('sdk/jobs/recruiter/search/keywords'))

const moving = readAs(record({ need_guide: flag, pub_enabled: flag }))
/** Whether positions of the company were found elsewhere. */
export const fetchJobMovingConfig = () => kel_get('job/v3/jd_increase/get_config').then(moving)

export const getChangeTabsData = async () =>
  readAs(record({ data: record({ tips: text }) }))(await workbenchGet(serverPaths.changeTabTip)).data ?? {}
