import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { kel_get } from '@/core/request/kel_get'
import { devHost, ktGet, ktPost } from '@/core/request/ktRequest'
import { interactionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { todayInvite } from '@/page/content/topic/api/globalTopicApi'

interface InvitePage {
  /** The messages before this one. 0 begins with the latest. */
  before_id?: number | string
  count?: number
  min_time?: number | string
  max_time?: number | string
}

const invitePage = record({ data: listOf(interactionNotice), remain: number })

/** Who asks the member to take part. */
export async function getListApi({ before_id = 0, count = 20, min_time = '', max_time = '' }: InvitePage = {}) {
  const params = { dtype: 1, before_id, count, min_time, max_time }
  return readAs(invitePage)(answered(await ktGet('/msg/v5/get_invite_messages', params, devHost())))
}

/** The member has seen an invitation. */
export const saveExposeApi = (id: number | string) =>
  ktPost('/go_gossip_zephrin/external/v2/save_invite_message_expose_id', { id }, devHost())

/** Ours until the server's own is known. */
const activitiesPath = '/go_gossip_zephrin/external/v2/activity/list'

const activityPage = record({ data: listOf(todayInvite), remain: number })

/** The campaigns that go on now. */
export const fetchActivities = (page: number) => kel_get(activitiesPath, { page }).then(readAs(activityPage))
