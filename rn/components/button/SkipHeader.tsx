/*
 * Draws the head of a form step: a title and a description under each other, and a skip button in
 * the corner above them. An empty title or description is left out together with its margin.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  title: string
  desc?: string
  showSkip?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * Can only be called while `showSkip` is set, as nothing else draws the button.
   */
  onSkipPress?: () => void
}

/**
 * Skip lies outside the flow, so showing it moves nothing. Header's top padding of 42 leaves it a
 * strip, and the shared 37 at the side lines its label up with the text's edge.
 */
const { Header, Title, Description, Skip, SkipLabel } = makeParts(tokens => ({
  Header: view({ paddingTop: 42, paddingHorizontal: 37, paddingBottom: 16 }),
  Title: text({ marginBottom: 5, fontSize: 28, color: tokens['common-primary'] }),
  Description: text({ fontSize: 17, fontWeight: '300', color: tokens['common-primary'] }),
  Skip: touchable({ position: 'absolute', top: 0, right: 0, paddingHorizontal: 37, paddingVertical: 12 }),
  SkipLabel: text({ fontSize: 15, color: tokens['common-tertiary'] }),
}))

/** What a step of a form asks for, and the way past it. */
export const SkipHeader = ({ title, desc, showSkip = false, style, onSkipPress }: Props) => (
  <Header style={style}>
    {title ? <Title accessibilityRole="header">{title}</Title> : null}
    {desc ? <Description>{desc}</Description> : null}
    {showSkip ? (
      <Skip onPress={onSkipPress}>
        <SkipLabel>跳过</SkipLabel>
      </Skip>
    ) : null}
  </Header>
)
