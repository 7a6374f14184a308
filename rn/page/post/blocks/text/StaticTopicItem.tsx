/*
 * Draws a topic as a pill with a `#` before its name, and opens the topic's target on a tap. A
 * pill that is static or has no target gets no press handler at all.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { PostTopic } from '@/page/record/feed/PostBlock'

interface Props {
  data: PostTopic
  /** It is only looked at. */
  isStatic?: boolean
  /** Comes before the topic opens. */
  onPress?: () => void
  topicItemStyle?: StyleProp<ViewStyle>
}

const { Pill, Name } = makeParts(tokens => ({
  Pill: part(TapBox, {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Name: text({ fontSize: 12, lineHeight: 22, color: tokens['common-link'] }),
}))

/** A topic of a post. */
export function StaticTopicItem({ data, isStatic = false, onPress, topicItemStyle }: Props) {
  const context = usePageContext()
  // `name` fills in for an undefined `text` alone; an empty `text` stays empty, and the pill is
  // left out.
  const { name, text = name, target } = data
  if (!text) return null

  // Runs with a target at hand, as the pill drops this handler where there is none.
  const open = () => {
    onPress?.()
    openSchemaThrottle(context, target)
  }
  return (
    <Pill
      accessibilityRole="link"
      pressThrottle={500}
      onPress={isStatic || !target ? undefined : open}
      style={topicItemStyle}
    >
      <Name numberOfLines={1}>{`# ${text}`}</Name>
    </Pill>
  )
}
