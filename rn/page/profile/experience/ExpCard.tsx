/*
 * Lays out one entry of a career: the logo on the left, and beside it the title, a line, the
 * dates, the description and the tags from top to bottom. It keeps no state and derives no text;
 * callers hand over finished strings, nodes and handlers. The guide is drawn inside the same
 * touchable as the row, so a tap on it that nothing inside takes counts as a tap on the card.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { GreyTags } from '@/components/tag/GreyTags'
import { FoldableText } from '@/components/text/FoldableText'
import { ExpLogo, ExpSubTitle } from '@/page/profile/frame/ExpLogo'

interface Props {
  /** Above the card: what it lacks. */
  guide?: ReactNode
  /** The guide and the card are one. */
  joins?: boolean
  /**
   * Handed on as a uri, so a bundled picture has to be resolved to one first.
   */
  logo: string
  title: ReactNode
  line?: string
  /**
   * May be empty; the line of dates is left out only if there is no fill either.
   */
  dates: string
  /** In the place of an end that nobody knows. */
  fill?: { text: string; onPress: () => void }
  description?: string
  tags?: readonly string[]
  /**
   * Without it the card is disabled.
   */
  onPress?: () => void
}

/**
 * The joins variant leaves out the top border and rounds the lower corners alone, so that the row
 * closes the box that the guide above it begins.
 */
const { Card, Row, Content, Line, Dates, Fill, Description } = makeParts((tokens, isDark) => ({
  Card: touchable({ paddingVertical: 10 }),
  Row: view(
    { flexDirection: 'row' },
    {
      joins: {
        padding: 12,
        borderWidth: 1,
        borderTopWidth: 0,
        borderBottomLeftRadius: 8,
        borderBottomRightRadius: 8,
        borderColor: isDark ? tokens['common-blue-bg'] : '#E7ECFA',
      },
    },
  ),
  Content: view({ flex: 1, gap: 4 }),
  Line: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Dates: part(ExpSubTitle, {}),
  Fill: text({ color: tokens['common-blue'] }),
  Description: view({ marginTop: 2 }),
}))

const belowDates = { marginTop: 4 }
const words = { fontSize: 14, lineHeight: 21 }

/** One job, or one course of studies. */
export const ExpCard = ({ guide, joins, logo, title, line, dates, fill, description, tags = [], onPress }: Props) => (
  <Card accessibilityRole="none" activeOpacity={0.8} disabled={!onPress} onPress={onPress}>
    {guide}
    <Row joins={joins}>
      <ExpLogo source={{ uri: logo }} />
      <Content>
        {title}
        {line ? <Line>{line}</Line> : null}
        {dates || fill ? (
          <Dates>
            {dates}
            {fill ? <Fill onPress={fill.onPress}>{fill.text}</Fill> : null}
          </Dates>
        ) : null}
        {description ? (
          <Description>
            <FoldableText numberOfLines={3} style={words}>
              {description}
            </FoldableText>
          </Description>
        ) : null}
        <GreyTags large words={tags} style={belowDates} />
      </Content>
    </Row>
  </Card>
)
