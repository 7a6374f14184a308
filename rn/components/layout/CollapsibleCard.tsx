/*
 * Draws a card with a head that can be pressed and content that folds away under it. The card
 * holds no open state: a press hands the opposite of `childrenShow` to `onPress`, and nothing
 * moves until the caller passes the new value back. Without `onPress` the head is disabled, and
 * the card stays as its caller set it.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { EntryIcon } from '@/components/icon/EntryIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  title?: string
  subTitle?: string
  /**
   * Open when left out.
   */
  childrenShow?: boolean
  children?: ReactNode
  /** Is told whether the card should be open now. */
  onPress?: (childrenShow: boolean) => void
  style?: StyleProp<ViewStyle>
  /** Turns the arrow, where the caller wants that. */
  arrowStyle?: StyleProp<ViewStyle>
}

/**
 * `closed` brings the content to height 0 and `overflow` hides the rest. The children stay
 * mounted, so what they hold in state outlasts a fold.
 */
const { Card, Head, Line, Title, SubTitle, Arrow, Content } = makeParts(tokens => ({
  Card: view({}),
  Head: touchable({ paddingVertical: 16, paddingHorizontal: 12 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
  Title: text({ flexShrink: 1, fontSize: 15, fontWeight: 'bold', lineHeight: 21, color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 4, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Arrow: view({}),
  Content: view({ overflow: 'hidden' }, { closed: { height: 0 } }),
}))

/** A card that its caller opens and closes. */
export function CollapsibleCard(props: Props) {
  const { title, subTitle, childrenShow = true, children, onPress, style, arrowStyle } = props
  const { tokens } = useTheme()
  // The theme's background stands last among the styles, so one given in `style` does not show.
  return (
    <Card style={[style, fixed, { backgroundColor: tokens['bg-card'] }]}>
      <Head aria-expanded={childrenShow} disabled={!onPress} onPress={() => onPress?.(!childrenShow)}>
        <Line>
          <Title>{title}</Title>
          <Arrow style={arrowStyle}>
            <EntryIcon />
          </Arrow>
        </Line>
        {subTitle ? <SubTitle>{subTitle}</SubTitle> : null}
      </Head>
      {children ? <Content closed={!childrenShow}>{children}</Content> : null}
    </Card>
  )
}

// These the caller cannot change.
const fixed = { flexDirection: 'column', borderRadius: 8 } as const
