/*
 * Draws a topic as a link row whose right end depends on showJoinStatus. By default JoinMark tells
 * whether the member has taken part; otherwise OwnMark shows the review status or a nudge to post.
 * The row is wrapped in an ExposureTracker, which on first sight records the event and also calls
 * tellTopicShown with the topic's id.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { HrefLink } from '@/components/touch/HrefLink'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { TopicHeaderRowParts as row } from '@/page/content/topic/piece/TopicHeaderRowParts'
import { tellTopicShown } from '@/page/content/topic/piece/tellTopicShown'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'
import { JoinStatus } from '@/page/record/topic/JoinStatus'
import right from '@/resource/kit/icon/right.png'
import logo from '@/resource/topic/logo.png'

interface Props {
  /**
   * The id is both the exposure key and the tracked global_topic_id, and schema is where the row
   * leads.
   */
  info: GlobalTopic
  /** Records that the topic was seen. */
  logEvent?: string
  /** False among the member's own topics, which say how they stand instead. */
  showJoinStatus?: boolean
  style?: StyleProp<ViewStyle>
}

/** A topic in a row, and whether the member has written there. */
export const GlobalTopicJoinItem = ({ info, logEvent, showJoinStatus = true, style }: Props) => (
  <ExposureTracker
    once
    click={false}
    event={logEvent}
    exposureKey={String(info.id)}
    extra={{ global_topic_id: info.id }}
    onShow={() => tellTopicShown(info.id)}
  >
    <HrefLink href={info.schema}>
      <row.wrapper style={style}>
        <row.leftWrapper>
          <row.joinedWrapper>
            <row.logo source={logo} />
            <row.textTitle numberOfLines={1} ellipsizeMode="middle">
              {info.name}
            </row.textTitle>
          </row.joinedWrapper>
          {info.desc ? <row.textInfo>{info.desc}</row.textInfo> : null}
        </row.leftWrapper>
        {showJoinStatus ? <JoinMark status={info.join_status} /> : <OwnMark topic={info} />}
      </row.wrapper>
    </HrefLink>
  </ExposureTracker>
)

/**
 * Only the joined value shows as taken part. Any other status, including a missing one, shows the
 * call to join.
 */
const JoinMark = ({ status }: { status?: number }) =>
  status === JoinStatus.joined ? (
    <row.joinedWrapper>
      <row.textJoined>已参与</row.textJoined>
      <row.arrow source={right} />
    </row.joinedWrapper>
  ) : (
    <row.textDidNotJoin>去参与</row.textDidNotJoin>
  )

function OwnMark({ topic: { review_status, feed_count } }: { topic: GlobalTopic }) {
  // Comes first, so a topic with a review status never shows the nudge, even with no posts. The
  // text is displayed as received.
  if (review_status) return <row.textReviewStatus>{review_status}</row.textReviewStatus>
  // Compared strictly with 0: when the count is missing, nothing is claimed about the topic being
  // empty.
  return feed_count === 0 ? <row.emptyFeedTip>快来发布首条内容</row.emptyFeedTip> : null
}
