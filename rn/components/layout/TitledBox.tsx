/*
 * Puts an optional heading above a padded, rounded card. The heading lies outside the card, so
 * switching off touches on the content leaves the heading as it is.
 */
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * An empty title counts as none, and the heading goes together with its margin of 12.
   */
  title?: string
  /** False: taps on the content go to what lies around the box. */
  contentTouchable?: boolean
  /**
   * Goes to the outer view around heading and card, such as for margins.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Goes to the card alone, where it can change the padding, radius or background.
   */
  contentWrapperStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { Title, Content } = makeParts(tokens => ({
  Title: text({
    marginBottom: 12,
    fontSize: 16,
    fontWeight: '500',
    lineHeight: 22,
    color: tokens['common-primary'],
  }),
  Content: view({ paddingHorizontal: 16, paddingVertical: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
}))

/** A box with its title above it. */
export const TitledBox = ({ title, contentTouchable = true, style, contentWrapperStyle, children }: Props) => (
  <View style={style}>
    {title ? <Title accessibilityRole="header">{title}</Title> : null}
    <Content pointerEvents={contentTouchable ? 'auto' : 'none'} style={contentWrapperStyle}>
      {children}
    </Content>
  </View>
)
