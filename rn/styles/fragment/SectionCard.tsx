/*
 * Stacks an optional heading on top of its children inside a rounded card. Without a title the
 * whole heading goes, padding included, and the children start at the top.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

interface Props {
  title?: string
  /**
   * Styles the box around the title, not its text.
   */
  cardTitleStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * With one line of title the head is 50 high: 16 above, 22 of text and 12 below.
 */
const { Card, Head, Title } = makeParts(() => ({
  Card: view({ borderRadius: 8, backgroundColor: color.gray_000 }),
  Head: view({ paddingTop: 16, paddingBottom: 12, paddingHorizontal: 16 }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: color.gray_900 }),
}))

/** A white card. What it holds begins at its edge. */
export const SectionCard = ({ title, cardTitleStyle, style, children }: Props) => (
  <Card style={style}>
    {title ? (
      <Head style={cardTitleStyle}>
        <Title>{title}</Title>
      </Head>
    ) : null}
    {children}
  </Card>
)

export default SectionCard
