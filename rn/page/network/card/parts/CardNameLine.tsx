import { useState } from 'react'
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
  const [fits, setFits] = useState<boolean>()

  if (needBlur) return <HiddenName name={card.name} height={31} />
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (activeText && fits === undefined) setFits(layout.width <= roomForName(width, activeText, card))
  }
  return (
    <Line hasBadge={card.mem_st === 1}>
      <Name numberOfLines={1} onLayout={measure} style={[vipColor ? { color: vipColor } : undefined, nameStyle]}>
        {card.name}
      </Name>
      <HigVipNameAfterIcon card={card} />
      {hasTime && fits ? <ActiveTimeMark /> : null}
    </Line>
  )
}
