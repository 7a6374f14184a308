/*
 * Draws topics as small links in a row that wraps, with an optional title before them. The look
 * becomes two flags, by which the parts pick their variants: white recolours title and names,
 * while money puts each topic in a pill with another icon. A press opens the topic's target
 * through the page context.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { PostTopic } from '@/page/record/feed/PostBlock'
import logo from '@/resource/topic/logo.png'
import money from '@/resource/topic/money.png'

interface Props {
  /** By the name of the page's theme. "money": whoever writes there may win something. */
  look?: 'empty' | 'white' | 'money'
  topics?: readonly PostTopic[]
  title?: string
  style?: StyleProp<ViewStyle>
}

const { Row, Title, Item, Icon, Name } = makeParts((tokens, isDark) => {
  // Title and Name share this variant; Item has none, so the white look adds no ground of its own.
  const white = { color: color.gray_000 }
  return {
    Row: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }),
    Title: text({ fontSize: 13, color: tokens['common-secondary'] }, { white }),
    Item: touchable(
      { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
      {
        money: {
          height: 24,
          paddingHorizontal: 8,
          borderRadius: 12,
          backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA',
        },
      },
    ),
    Icon: image({ width: 14, height: 14, marginRight: 4 }),
    Name: text(
      { flexShrink: 1, fontSize: 13, color: tokens['common-primary'] },
      { white, money: { color: isDark ? tokens['common-secondary'] : '#6E727A' } },
    ),
  }
})

/** Topics that belong to what stands above them. */
export function TopicTagRow({ look = 'empty', topics = [], title, style }: Props) {
  const context = usePageContext()
  // Without topics the title goes too, so that no heading stands over nothing.
  if (topics.length === 0) return null
  const isWhite = look === 'white'
  const isMoney = look === 'money'
  // The label is the topic's text, or its name when text is undefined; an empty text stays empty.
  // Where there is no id the label serves as the key, so such topics need different labels. A
  // topic without a target is drawn, but disabled.
  return (
    <Row style={style}>
      {title ? <Title white={isWhite}>{title}</Title> : null}
      {topics.map(({ id, name, text: label = name, target }) => (
        <Item
          key={String(id ?? label)}
          accessibilityRole="link"
          hitSlop={8}
          money={isMoney}
          disabled={!target}
          onPress={() => openSchemaThrottle(context, target)}
        >
          <Icon source={isMoney ? money : logo} />
          <Name numberOfLines={1} white={isWhite} money={isMoney}>
            {label}
          </Name>
        </Item>
      ))}
    </Row>
  )
}
