/*
 * Lists links to further pages in one card, with a divider between rows. EntryList looks up the
 * count of each row in the page's badges, and Entry joins it with the row's own newcnt to decide
 * between a number, a dot and no mark. Both are tracked by useUnseen, so a tap marks them as seen
 * here and the page's badges are not written to.
 */
import { Fragment, memo } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { InsetCard } from '@/components/layout/InsetCard'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableHighlight } from '@/components/touch/KTTouchableHighlight'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { Badges, ResumeGuideBadge } from '@/page/profile/me/badges'
import type { EntryRow } from '@/page/profile/me/MineRecord'
import { shouldShowMyTabItemRedDot } from '@/page/profile/me/shouldShowMyTabItemRedDot'
import { useUnseen } from '@/page/profile/me/useUnseen'

interface Props {
  rows: EntryRow[]
  badges: Badges
  onOpen: (url?: string) => void
}

/**
 * Value takes the free width and pushes its content to the right edge. When space is short, Title
 * and Value both give way, Value with twice the shrink factor, so that a long subtitle is cut
 * sooner than the title.
 */
const { Row, Title, Value, SubIcon, Subtitle, Divider } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 52, paddingHorizontal: 16 }),
  Title: text({ flexShrink: 1, marginRight: 6, fontSize: 15, color: tokens['common-primary'] }),
  Value: view({
    flexDirection: 'row',
    flexGrow: 1,
    flexShrink: 2,
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginLeft: 12,
  }),
  SubIcon: netImage({ width: 20, height: 20, marginRight: 6, borderRadius: 4 }),
  Subtitle: text({ flexShrink: 1, marginRight: 4, fontSize: 12, color: tokens['common-secondary'] }),
  Divider: view({ height: 0.5, marginHorizontal: 16, backgroundColor: tokens['common-border'] }),
}))

/** What the badges call a row's count. */
const badgeKeyOf = ({ key, badge_key }: EntryRow) => (key === 'it_service' ? key : badge_key)

/** Further pages, in a card of their own. */
export const EntryList = ({ rows, badges, onOpen }: Props) => (
  <InsetCard outerStyle={below} innerStyle={clipped}>
    {rows.map((row, place) => (
      <Fragment key={row.key}>
        {place > 0 ? <Divider /> : null}
        <Entry row={row} badge={badges.byKey[badgeKeyOf(row) ?? '']} resumeGuide={badges.resumeGuide} onOpen={onOpen} />
      </Fragment>
    ))}
  </InsetCard>
)

/**
 * The row's count comes as a plain number, picked out of the badges by the list. `badge` is
 * undefined when the badges hold no count under the row's key.
 */
interface EntryProps {
  row: EntryRow
  badge?: number
  resumeGuide: ResumeGuideBadge
  onOpen: Props['onOpen']
}

/**
 * Thanks to memo and the single number in `badge`, a change to one count leaves the other rows
 * undrawn, as long as `row`, `resumeGuide` and `onOpen` keep their references.
 */
const Entry = memo(function Entry({ row, badge, resumeGuide, onOpen }: EntryProps) {
  const { tokens } = useTheme()
  // The two are kept apart because they are shown differently: `count` appears as a number, while
  // newcnt only takes part in the decision about the dot.
  const [count, seeBadge] = useUnseen(badge)
  const [newcnt, seeNew] = useUnseen(row.newcnt)
  const hasDot = shouldShowMyTabItemRedDot({
    item: row,
    itemNewCnt: newcnt,
    resumeGuideBadge: resumeGuide,
    includeResumeGuideBadge: true,
  })
  // Marks both counts as seen before leaving, so the row is already without them when the member
  // returns.
  const open = () => {
    seeBadge()
    seeNew()
    onOpen(row.url)
  }
  // A count above 0 is shown as a number even if hasDot is true as well; the dot appears only when
  // there is no count.
  return (
    <ExposureTracker once event={row.showping} actionType="string" exposureKey={row.key}>
      <KTTouchableHighlight pressThrottle={500} onPress={open}>
        <Row>
          <Title numberOfLines={1}>{row.title}</Title>
          <CountBadge show={count > 0 || hasDot} dot={!(count > 0)} count={count} />
          <Value>
            {row.subicon ? <SubIcon source={{ uri: row.subicon }} /> : null}
            {row.subtitle ? (
              <Subtitle numberOfLines={1} style={row.subtitlecolor ? { color: row.subtitlecolor } : null}>
                {row.subtitle}
              </Subtitle>
            ) : null}
            <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
          </Value>
        </Row>
      </KTTouchableHighlight>
    </ExposureTracker>
  )
})

/**
 * Made once, outside the component, so that the card gets the same style objects on each draw.
 */
const below = { marginTop: 12 }
// A pressed row has the corners of the card.
const clipped = { overflow: 'hidden' } as const
