import type { StyleProp, ViewStyle } from 'react-native'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { TodayInvite } from '@/page/content/topic/api/globalTopicApi'
import { ActivityEntryCard } from '@/page/content/topic/piece/ActivityEntryCard'
import { InviteTopicCard } from '@/page/content/topic/piece/InviteTopicCard'

interface Props {
  /** Nothing while it loads. */
  info?: TodayInvite
  style?: StyleProp<ViewStyle>
}

/** The topic or the campaign into which members are invited today. */
export function TodayInviteTopicCard({ info, style }: Props) {
  if (!info) return <InviteTopicCard style={style} />
  const isActivity = info.type === 'activity'
  const Card = isActivity ? ActivityEntryCard : InviteTopicCard
  return (
    <ExposureTracker
      // Another one is seen for the first time.
      key={`${info.type}_${info.id}`}
      once
      event="gossip_topics_square.top.today_invite_topic"
      extra={isActivity ? { card_type: 'activity' } : { card_type: 'today_invite', topic_id: info.id }}
    >
      <Card info={info} style={style} />
    </ExposureTracker>
  )
}
