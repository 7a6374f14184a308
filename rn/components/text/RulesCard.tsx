/*
 * Draws a card with a title on a gradient and the rules below it as children. Li draws one rule as
 * a row, with its number in front if it has one. Its styles come from liStyles, which is exported
 * too, so a change there reaches callers that build their own rows.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface CardProps {
  title: string
  /** Its rules: `<Li indicator={1}>…</Li>`. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * The head clips its content, as the gradient would otherwise fill the rounded corners.
 */
const { Card, Head, Title } = makeParts(tokens => ({
  Card: view({
    alignItems: 'flex-start',
    width: '100%',
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Head: part(AngleGradient, { marginBottom: 12, borderRadius: 4, overflow: 'hidden' }),
  Title: text({
    marginVertical: 2,
    marginHorizontal: 4,
    fontSize: 16,
    fontWeight: '600',
    lineHeight: 22,
    color: tokens['common-primary'],
  }),
}))

const goldWash = ['rgba(254, 230, 185, 0)', 'rgba(253, 231, 191, 1)']
/**
 * The same gold at a quarter of the strength, for dark mode. Both gradients begin fully
 * transparent, so the card's ground shows through at that end.
 */
const goldGlow = ['rgba(254, 230, 185, 0)', 'rgba(253, 231, 191, 0.25)']

export function RulesCard({ title, children, style }: CardProps) {
  const { isDark } = useTheme()
  return (
    <Card style={style}>
      <Head degree={180} colors={isDark ? goldGlow : goldWash}>
        <Title>{title}</Title>
      </Head>
      {children}
    </Card>
  )
}

/** A rule's row and its texts, for callers that draw rules of their own. */
export const liStyles = makeParts(tokens => ({
  wrapper: view({ flexDirection: 'row', paddingRight: 12 }),
  text: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
}))

interface RuleProps {
  /** Its number. */
  indicator?: string | number
  children?: ReactNode
  fontWeight?: TextStyle['fontWeight']
  /**
   * Left margin of the whole row, number included.
   */
  left?: number
}

/**
 * An indicator of 1 is drawn as “1. ”; 0 or an empty string draws no number. The rule's text may
 * shrink, so a long one wraps beside its number instead of running out of the row.
 */
export const Li = ({ indicator, children, fontWeight, left }: RuleProps) => (
  <liStyles.wrapper style={{ marginLeft: left }}>
    {indicator ? <liStyles.text style={{ fontWeight }}>{`${indicator}. `}</liStyles.text> : null}
    <liStyles.text style={{ flexShrink: 1, fontWeight }}>{children}</liStyles.text>
  </liStyles.wrapper>
)

export default RulesCard
