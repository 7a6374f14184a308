import { useEffect, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { besideRecord } from '@/core/list/besideRecord'
import { isSameId } from '@/core/util/isSameId'
import {
  fetchPartakeTopicInfo,
  fetchTodayInviteTopic,
  type PartakeInfo,
  type TodayInvite,
} from '@/page/content/topic/api/globalTopicApi'
import { topicsPosted } from '@/page/content/topic/api/topicEvents'

/** The topic of the day, and in how many topics the member has written. Both follow what the member writes. */
export function useTodayInviteAndPartake() {
  const [todayInvite, setTodayInvite] = useState<TodayInvite>()
  const [partakeInfo, setPartakeInfo] = useState<PartakeInfo>()
  const [ask] = useState(() => ({
    // After a failure what is shown stays.
    invite: besideRecord(fetchTodayInviteTopic, reply => reply && setTodayInvite(reply.data)),
    partake: besideRecord(fetchPartakeTopicInfo, reply => reply && setPartakeInfo(reply.data)),
  }))

  useEffect(() => {
    ask.invite()
    ask.partake()
  }, [ask])

  useBroadcast(topicsPosted, ([topic]) => {
    ask.partake()
    if (isSameId(topic?.id, todayInvite?.id)) ask.invite()
  })
  return { todayInvite, partakeInfo }
}
