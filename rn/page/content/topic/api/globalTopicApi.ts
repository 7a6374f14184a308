import { askWithNews } from '@/core/events/askWithNews'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { kel_get } from '@/core/request/kel_get'
import ktRoad, { kt_get } from '@/core/request/kt_get'
import { devHost, ktGet, ktPost } from '@/core/request/ktRequest'
import { isSameId } from '@/core/util/isSameId'
import { topicFollowed } from '@/page/content/topic/api/topicEvents'
import { globalTopic } from '@/page/record/topic/GlobalTopic'
import { globalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'
import type { ListType } from '@/page/record/topic/ListType'

type Id = number | string

const services = '/go_gossip_zephrin/external/v2'

// One topic

/** Whether the member follows it may change while the answer is on its way. */
export const getTopicHeaderApi = (params: object) =>
  askWithNews(
    () => kel_get('/gossip/v3/gtopic_header', params).then(readAs(record({ data: globalTopicHeaderData }))),
    news =>
      topicFollowed.hear(({ id, is_followed }) =>
        news(({ data }) => {
          if (data && isSameId(data.id, id)) data.is_followed = is_followed
        }),
      ),
  )

export const getTopicInfo = (topic_id: Id) => ktGet('/gossip/v3/gtopic_header', { topic_id })

export const getTopicAnalysis = (etid: Id) => ktGet(`${services}/global_topic/analysis`, { etid })

/** Every page that shows the topic hears of it. */
export async function followTopicApi(is_followed: boolean, gtopic_id: Id) {
  const reply = await ktGet('/gossip/v3/gtopic_follow', { follow: Number(is_followed), gtopic_id })
  // On older hosts a `code` of 0 passes too, whatever the result.
  if (reply && reply.result !== 'ok') throw reply
  if (reply) topicFollowed.send({ id: gtopic_id, is_followed })
  return reply
}

/** Asks ten thousand members to take part in the member's own topic. */
export const inviteMyTopicApi = (id?: Id) => ktPost(`${services}/global_topic/invite_my_topic`, { id })

export const calendarRemindApi = (params: { activity_id: Id; activity_type: Id }) =>
  ktGet(`${services}/activity/calendar_remind`, params)

export const getAiProduct = (params: object) => ktGet('feed/v5/ai/product', params)

// Lists of topics, and what the member did in them

export const topicPage = record({ data: listOf(globalTopic), remain: number })

export const fetchTopicsByTab = (tab: ListType, page: number) =>
  kel_get('gossip/v3/get_all_global_topic_list', { page, tab }).then(readAs(topicPage))

export const searchTopicApi = ({ keyword = '' }: { keyword?: string } = {}) =>
  kt_get(`${services}/search_global_topic`, { keyword }, ktRoad.devhost()).then(readAs(topicPage))

const partakeInfo = record({ week: number, total: number })
/** In how many topics the member wrote, this week and in all. */
export interface PartakeInfo extends Shaped<typeof partakeInfo> {}

export const fetchPartakeTopicInfo = () =>
  kel_get('go_gossip_zephrin/external/v2/cal_my_global_topics').then(readAs(record({ data: partakeInfo })))

export const todayInvite = record({ id, type: text, title: text, desc: text, schema: text, join_status: number }, 'id')
/** The topic of the day or, with the type "activity", a campaign. */
export interface TodayInvite extends Shaped<typeof todayInvite> {}

export const fetchTodayInviteTopic = () =>
  kel_get('go_gossip_zephrin/external/v2/get_daily_recommend_tag').then(readAs(record({ data: todayInvite })))

/** Invitations by the number of their page. `inviteApi` asks for those before one that is known. */
export const getListApi = ({ page = 0, page_size = 15 } = {}) =>
  ktGet('/msg/v5/get_invite_messages', { dtype: 1, page, page_size }, devHost())

// Writing a topic

export interface TopicForm {
  topic_name: string
  topic_desc: string
  username_type?: number
}

interface SentTopic extends TopicForm {
  /** Of a topic that is handed in again. */
  id?: Id
  /** Of the circle in which it is made. */
  webcid?: Id
  /** The post from which it was begun. */
  fid?: Id
  gid?: Id
  egid?: Id
}

const writtenTopic = record({ topic_name: text, topic_desc: text, username_type: number })

export interface WrittenTopic extends Shaped<typeof writtenTopic> {}

export const fetchTopicCreateInfoApi = async (id: Id) =>
  readAs(writtenTopic)(answered(await ktGet(`${services}/global_topic/view`, { id })))

const written = { outlivesPage: true }

export const createTopicApi = async (topic: SentTopic) =>
  answered(await ktPost(`${services}/global_topic/add`, withCleanName(topic), devHost(), written))

export const updateTopicApi = async (topic: SentTopic) =>
  answered(await ktPost(`${services}/global_topic/update`, withCleanName(topic), devHost(), written))

/** Only the first line break goes: the server refuses names with more. */
const withCleanName = (topic: SentTopic) => ({ ...topic, topic_name: topic.topic_name.trim().replace('\n', '') })
