/*
 * Draws the card for the topic of the day in two states that share one frame. Until info arrives,
 * the frame holds just the heading, the divider and the line about the update time, and cannot be
 * pressed. Once info is there, Topic fills in the middle and the whole frame becomes a link to the
 * topic's schema.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { TodayInvite } from '@/page/content/topic/api/globalTopicApi'
import { TopicCardParts as card } from '@/page/content/topic/piece/TopicCardParts'
import { JoinStatus } from '@/page/record/topic/JoinStatus'
import right from '@/resource/kit/icon/right.png'
import logo from '@/resource/topic/logo.png'

interface Props {
  /** Nothing until the topic of the day is known. */
  info?: TodayInvite
  style?: StyleProp<ViewStyle>
}

/** The topic of the day. */
export function InviteTopicCard({ info, style }: Props) {
  const context = usePageContext()
  // Built once and returned either bare or inside the TapBox, so heading and footer look the same
  // before and after loading.
  const frame = (
    <card.wrapper style={style}>
      <card.textTitle>今日邀请话题</card.textTitle>
      <card.spLine />
      {info ? <Topic info={info} /> : null}
      <card.textUpdateDesc>每天11点更新</card.textUpdateDesc>
    </card.wrapper>
  )
  // Without info there is no schema to open, so no link is offered.
  if (!info) return frame
  return (
    <TapBox accessibilityRole="link" activeOpacity={1} onPress={() => openSchemaThrottle(context, info.schema)}>
      {frame}
    </TapBox>
  )
}

/**
 * The description line is left out when empty. A missing or different join_status counts as not
 * joined and shows the call to join.
 */
const Topic = ({ info: { title, desc, join_status } }: { info: TodayInvite }) => (
  <card.downWrapper>
    <card.leftWrapper>
      <card.commonRow>
        <card.logo source={logo} />
        <card.textTopicName numberOfLines={1}>{title}</card.textTopicName>
      </card.commonRow>
      {desc ? <card.textInfo numberOfLines={1}>{desc}</card.textInfo> : null}
    </card.leftWrapper>
    {join_status === JoinStatus.joined ? (
      <card.commonRow>
        <card.textJoined>已参与</card.textJoined>
        <card.arrow source={right} tintColor="#FFFFFF" />
      </card.commonRow>
    ) : (
      <card.textDidNotJoin>去参与</card.textDidNotJoin>
    )}
  </card.downWrapper>
)
