/*
 * Draws one topic as a card: the topic with its join state and, if there is a text about who
 * joined, the line of users and logos below it. Rendering runs inside a MobX observer, so a change
 * in observable values read here redraws this row without its list.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import { GlobalTopicJoinItem } from '@/page/content/topic/piece/GlobalTopicJoinItem'
import { TopicJoinedUsersLine } from '@/page/content/topic/piece/TopicJoinedUsersLine'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'

interface Props {
  topic: GlobalTopic
  /** Records that it was seen. */
  logEvent?: string
  showJoinStatus?: boolean
}

const { Card } = makeParts(tokens => ({
  Card: view({ marginTop: 12, padding: 16, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
}))

const apart = { marginTop: 12 }

/** A topic in a list, with the companies whose people take part. */
export const TopicRow = observer(function TopicRow({ topic, logEvent, showJoinStatus }: Props) {
  // Both children get the watched record rather than the prop, so they draw from the same data.
  const info = watchRecord(topic)
  return (
    <Card>
      <GlobalTopicJoinItem info={info} logEvent={logEvent} showJoinStatus={showJoinStatus} />
      {info.joined_users ? <TopicJoinedUsersLine data={info} style={apart} /> : null}
    </Card>
  )
})
