/*
 * Draws the name with its badge and, if there is room, the activity time. That takes two passes:
 * the first draws the name without the time and measures it, the second adds the time if the width
 * is within `roomForName`.
 */
import { useReducer, useRef } from 'react'
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native'
import { HigVipNameAfterIcon } from '@/components/member/HigVipNameAfterIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { ActiveTimeMark } from '@/page/network/card/parts/ActiveTimeMark'
import { HiddenName } from '@/page/network/card/parts/HiddenName'
import { roomForName } from '@/page/network/card/roomForName'

const { Line, Name } = makeParts((tokens, isDark) => ({
  Line: view({ flexDirection: 'row', alignItems: 'center' }, { hasBadge: { marginRight: 25 } }),
  Name: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, color: isDark ? tokens['common-primary'] : '#000' }),
}))

/** Who it is, and since when they have been away: that goes where the name leaves no room for both. */
export function CardNameLine({ hasTime }: { hasTime: boolean }) {
  const { card = {}, activeText, needBlur, vipColor, nameStyle } = useContactCard()
  const { width } = useWindowDimensions()
  // Kept in a ref so that measuring alone causes no redraw; `redraw` is called only when there is
  // a time to place.
  const nameWidth = useRef<number>(undefined)
  const [, redraw] = useReducer((count: number) => count + 1, 0)

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Beside the time it is narrower.
    if (nameWidth.current !== undefined) return
    // Only the first layout counts. The name can shrink, so a later width taken beside the time
    // would be too small and no longer tell whether both fit.
    nameWidth.current = layout.width
    if (activeText) redraw()
  }
  // Infinity stands for a name not yet measured and keeps the time away. With room for 110, a name
  // of 100 gets the time and one of 120 doesn't. A name hidden from the start isn't measured, so
  // no time appears beside it.
  const fits = activeText && (nameWidth.current ?? Infinity) <= roomForName(width, activeText, card)
  return (
    <Line hasBadge={card.mem_st === 1}>
      {needBlur ? (
        <HiddenName name={card.name} height={31} />
      ) : (
        <Name numberOfLines={1} onLayout={measure} style={[vipColor ? { color: vipColor } : undefined, nameStyle]}>
          {card.name}
        </Name>
      )}
      <HigVipNameAfterIcon card={card} />
      {hasTime && fits ? <ActiveTimeMark /> : null}
    </Line>
  )
}
