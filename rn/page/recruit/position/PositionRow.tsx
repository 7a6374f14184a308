/*
 * Draws a row of fixed height with a title, small facts under it and an arrow at the end. It keeps
 * no state: the parent says whether the row is chosen, which turns the title blue, adds a tick and
 * sets `aria-selected`. A press goes straight to `onPress`.
 */
import { Fragment } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  title: string
  /** Small words in one line. */
  facts?: readonly string[]
  isChosen: boolean
  onPress: () => void
}

/**
 * The title may shrink and the heading ends at 95% of the width, so a long title is cut with an
 * ellipsis and the tick beside it stays in sight.
 */
const { Row, Lines, Heading, Title, Facts, Fact, Divider, More } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 72,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1 }),
  Heading: view({ flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '95%' }),
  Title: text(
    { flexShrink: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
  Facts: view({ flexDirection: 'row', alignItems: 'center', marginTop: 12 }),
  Fact: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Divider: view({ width: 1, height: 10, marginHorizontal: 4, backgroundColor: tokens['common-border'] }),
  More: view({ marginRight: 2 }),
}))

/** One of the recruiter's positions, to choose from. */
export function PositionRow({ title, facts = [], isChosen, onPress }: Props) {
  const { tokens } = useTheme()
  // A divider goes before each fact but the first: three facts have two dividers, and one has
  // none. The words of a fact are also its key, so the facts of one row must differ from each
  // other.
  return (
    <Row accessibilityRole="button" aria-selected={isChosen} pressThrottle={500} onPress={onPress}>
      <Lines>
        <Heading>
          <Title numberOfLines={1} chosen={isChosen}>
            {title}
          </Title>
          {isChosen ? <IconPicture kind="tick" size={12} color={tokens['common-blue']} /> : null}
        </Heading>
        <Facts>
          {facts.map((fact, at) => (
            <Fragment key={fact}>
              {at > 0 ? <Divider /> : null}
              <Fact numberOfLines={1}>{fact}</Fact>
            </Fragment>
          ))}
        </Facts>
      </Lines>
      <More>
        <IconPicture kind="right" size={8} color={tokens['common-tertiary']} />
      </More>
    </Row>
  )
}
