/*
 * Shows the member's counts side by side, each with a mark for news and a page behind it. A mark
 * has two sources: a badge that the page holds and passes down with its setter, and the newcnt of
 * the item itself, tracked by useUnseen. CountAreas pairs each item with its badge by key, and
 * AreaItem merges both sources through countMark. A tap clears both and then opens the item's url.
 */
import { Fragment, memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { convertWanSep } from '@/core/util/counts'
import { countMark } from '@/page/profile/me/countMark'
import InfluenceAnimation from '@/page/profile/me/InfluenceAnimation'
import type { CountArea } from '@/page/profile/me/MineRecord'
import { useUnseen } from '@/page/profile/me/useUnseen'

type SetCount = (count: number) => void

interface Props {
  service_count_areas?: CountArea[]
  influenceBadge: number
  caFeedBadge: number
  newVisitorBadge: number
  /** Called with 0 once the member has followed the count. */
  setInfluenceBadge?: SetCount
  setCaFeedBadge?: SetCount
  setNewVisitorBadge?: SetCount
  onOpen: (url?: string) => void
}

const { Areas, Divider, Area, Count, Value, Suffix, Label, Flip } = makeParts(tokens => ({
  Areas: view({ flexDirection: 'row', alignItems: 'center', paddingVertical: 14 }),
  Divider: view({ width: 1, height: 24, backgroundColor: tokens['common-border'] }),
  Area: touchable({ flex: 1, alignItems: 'center' }),
  Count: view({ flexDirection: 'row', alignItems: 'baseline' }),
  Value: text({ fontSize: 20, lineHeight: 26, fontWeight: '600', color: tokens['common-primary'] }),
  Suffix: text({ marginLeft: 1, fontSize: 12, fontWeight: '600', color: tokens['common-primary'] }),
  Label: text({ marginTop: 2, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  Flip: text({
    position: 'absolute',
    top: -10,
    right: 4,
    paddingHorizontal: 4,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 14,
    color: tokens['common-text-white'],
    backgroundColor: tokens['common-main'],
  }),
}))

/** How often the member was seen, and the like. */
export default function CountAreas({ service_count_areas = [], onOpen, ...badges }: Props) {
  // Only these three keys have a badge on the page. Another key falls back to a badge of 0 without
  // a setter, so its mark rests on newcnt alone and a tap has nothing to reset on the page.
  const badgeOf: Record<string, [count: number, set?: SetCount]> = {
    ca_influence: [badges.influenceBadge, badges.setInfluenceBadge],
    ca_feed: [badges.caFeedBadge, badges.setCaFeedBadge],
    ca_visitor: [badges.newVisitorBadge, badges.setNewVisitorBadge],
  }
  return (
    <Areas>
      {service_count_areas.map((item, place) => {
        const [badge = 0, setBadge] = badgeOf[item.key] ?? []
        return (
          <Fragment key={item.key}>
            {place > 0 ? <Divider /> : null}
            <AreaItem item={item} badge={badge} setBadge={setBadge} onOpen={onOpen} />
          </Fragment>
        )
      })}
    </Areas>
  )
}

interface ItemProps {
  item: CountArea
  badge: number
  setBadge?: SetCount
  onOpen: Props['onOpen']
}

/**
 * memo compares the props by reference, so `setBadge` and `onOpen` must stay the same functions
 * between draws. With a new function each time, every area would be drawn again when one badge
 * changes.
 */
const AreaItem = memo(function AreaItem({ item, badge, setBadge, onOpen }: ItemProps) {
  const [newcnt, seeNew] = useUnseen(item.newcnt)
  const { showDot, badgeNumber } = countMark(item.key, badge, newcnt)
  const flipText = item.key === 'ca_exposure' ? '抽曝光' : ''
  const { value, suffix } = convertWanSep(item.cnt)

  // Both sources are cleared, since either one left standing could keep the mark there when the
  // member comes back.
  const open = () => {
    setBadge?.(0)
    seeNew()
    onOpen(item.url)
  }
  // A number wins over a dot: a badgeNumber of 3 shows 3 in the higher corner, while 0 with
  // showDot set shows a dot close to the count. With neither, the badge is hidden.
  return (
    <ExposureTracker once event={item.showping} actionType="string" exposureKey={item.key}>
      <Area pressThrottle={500} onPress={open}>
        <CountBadge
          show={showDot || badgeNumber > 0}
          dot={!(badgeNumber > 0)}
          count={badgeNumber}
          outerStyle={badgeNumber > 0 ? numberCorner : dotCorner}
        >
          <Count>
            <Value>{value}</Value>
            {suffix ? <Suffix>{suffix}</Suffix> : null}
          </Count>
        </CountBadge>
        <AreaLabel itemKey={item.key}>{item.txt}</AreaLabel>
        {flipText ? <Flip>{flipText}</Flip> : null}
      </Area>
    </ExposureTracker>
  )
})

/**
 * Both corners are made once, outside the component, so CountBadge gets the same object on each
 * draw.
 */
const dotCorner = { top: 0, right: -9 }
/** Above the number, whose last digit it would hide. */
const numberCorner = { top: -12, right: -18 }

/**
 * The wrapper sends a request when it mounts, so it is put around the one label that can have the
 * hint; other labels cost nothing.
 */
function AreaLabel({ itemKey, children }: { itemKey: string; children?: string }) {
  const label = <Label numberOfLines={1}>{children}</Label>
  return itemKey === 'ca_influence' ? <InfluenceAnimation>{label}</InfluenceAnimation> : label
}
