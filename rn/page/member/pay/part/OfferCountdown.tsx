/*
 * Counts down to a time given as text and draws the hours, minutes and seconds in boxes with
 * colons between them. The end is settled on mounting and handed to useCountdown, whose expired
 * sets off onEnd through an effect. The digits are worked out from the text at each render. Where
 * there is no end to count to, nothing is drawn.
 */
import { Fragment, useEffect, useState } from 'react'
import { useCountdown } from '@/components/hook/useCountdown'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { getCountdownParts, parseDateTimeText } from '@/page/member/pay/model/countdown'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  /** When it ends, as the server writes times. */
  until?: string
  /**
   * Called from an effect once the countdown has expired, not while rendering, so it may change
   * state.
   */
  onEnd: () => void
}

const { Row, Words, Box, Digits, Colon } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, marginBottom: 12 }),
  Words: text({ marginRight: 4, fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
  Box: view({
    alignItems: 'center',
    minWidth: 24,
    paddingHorizontal: 3,
    borderRadius: 4,
    backgroundColor: isDark ? memberColor.champagne : memberColor.brown,
  }),
  Digits: text({ fontSize: 13, lineHeight: 20, fontWeight: '600', color: isDark ? memberColor.brown : '#fff' }),
  Colon: text({ fontSize: 13, lineHeight: 20, color: isDark ? memberColor.champagne : memberColor.brown }),
}))

/** How long a price holds. One that is over from the beginning is not counted: the phone's clock may be fast. */
export function OfferCountdown({ until, onEnd }: Props) {
  // The initialiser runs once for each mount, so the end stays fixed while the component lives,
  // and it is not dropped when the time passes. A time that cannot be compared, such as NaN, fails
  // the test and gives undefined too.
  const [end] = useState(() => {
    const time = parseDateTimeText(until)
    return time > Date.now() ? time : undefined
  })
  const { expired } = useCountdown(end)
  // Calls the onEnd of the latest render. The effect can thus depend on expired alone, and a new
  // function from the parent does not report the end again.
  const tell = useEffectEvent(onEnd)
  useEffect(() => {
    if (expired) tell()
  }, [expired])

  // The boxes follow the order in which getCountdownParts writes its fields, as Object.entries
  // keeps it. Each unit but the hours has a colon before it, so the hours must come first.
  const left = getCountdownParts(until)
  if (end === undefined || !left) return null
  return (
    <Row accessible accessibilityLabel={`距优惠结束 ${left.hours}:${left.minutes}:${left.seconds}`}>
      <Words>距优惠结束</Words>
      {Object.entries(left).map(([unit, digits]) => (
        <Fragment key={unit}>
          {unit === 'hours' ? null : <Colon>:</Colon>}
          <Box>
            <Digits>{digits}</Digits>
          </Box>
        </Fragment>
      ))}
    </Row>
  )
}
