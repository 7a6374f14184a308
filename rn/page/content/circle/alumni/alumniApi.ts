import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { contactCardData } from '@/page/record/person/ContactCardData'

type Id = number | string

const school = record(
  {
    webcid: text,
    sid: id,
    /** Of the circle into which its alumni write. */
    general_circle_id: idIfAny,
    name: text,
    logo: text,
    /** How many there are, in words. */
    alumni_num: text,
  },
  'webcid',
)

export interface AlumniSchool extends Shaped<typeof school> {}

const tab = record({ id: text, name: text }, 'id')
export interface AlumniTab extends Shaped<typeof tab> {}

const header = record({ entrance_list: listOf(school), tab_list: listOf(tab) })

/** The schools of the member, and what the circle of each has. */
export interface AlumniCircleHeader extends Shaped<typeof header> {}

export const getConfig = (): Promise<AlumniCircleHeader> =>
  kt_get('/go_gossip_zephrin/external/v2/get_alumni_circle_header')
    .then(readAs(record({ data: header })))
    .then(({ data = {} }) => data)

/** What is said about companies. */
export const getFeedsApi = ({ page = 0 }: { page?: number }) =>
  askWithFeedNews(() =>
    kt_get('/feed/v6/ask_way_feeds', { custom_sub_tab_name: 'talking_about_the_company', count: 10, page }).then(
      readAs(feedEnvelope),
    ),
  )

const workTag = record({ tag_key: text, tag_name: filledText })

/** A kind of work that alumni do. */
export interface WorkTag extends Shaped<typeof workTag> {}

const tags = record({ tag_info: listOf(record({ top_tag_key: text, tag_list: listOf(workTag) })) })

export async function getIntRecoTabs(sid?: Id): Promise<{ tabs: readonly WorkTag[]; curTab?: WorkTag }> {
  if (!sid) return { tabs: [] }
  const { tag_info = [] } = await kt_get('organization/alumni/card/tag/lists', { sid }).then(readAs(tags))
  const tabs = tag_info.find(({ top_tag_key }) => top_tag_key === 'work')?.tag_list ?? []
  return { tabs, curTab: tabs[0] }
}

const people = record({ list: listOf(contactCardData), remain: number })

/** Alumni whom the member may want to know. */
export const getIntRecoList = (params: object) =>
  kt_get('organization/alumni/recommend/work/list2', { ...params, org_id: 1 }).then(readAs(people))
