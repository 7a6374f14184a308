/*
 * Draws a campaign as a card with title, description and a call to join, and opens the campaign's
 * schema on a tap anywhere on the card.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { TopicCardParts as card } from '@/page/content/topic/piece/TopicCardParts'

interface Props {
  /**
   * Names just the fields the card reads, so a whole TodayInvite can be passed as it is.
   */
  info: { title?: string; desc?: string; schema?: string }
  style?: StyleProp<ViewStyle>
}

/** Leads into a campaign. */
export function ActivityEntryCard({ info: { title, desc, schema }, style }: Props) {
  // The call to join is a plain label; the surrounding TapBox handles the press and needs this
  // react_id.
  const { react_id } = usePageContext()
  return (
    <TapBox accessibilityRole="link" activeOpacity={1} onPress={() => openSchemaThrottle(react_id, schema)}>
      <card.wrapper style={style}>
        <card.textTitle numberOfLines={1}>{title}</card.textTitle>
        <card.spLine />
        <card.downWrapper>
          <card.leftWrapper>
            <card.textTopicName numberOfLines={2}>{desc}</card.textTopicName>
          </card.leftWrapper>
          <card.textDidNotJoin>去参与</card.textDidNotJoin>
        </card.downWrapper>
      </card.wrapper>
    </TapBox>
  )
}
