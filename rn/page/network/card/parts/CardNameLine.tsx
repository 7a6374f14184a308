import { useEffect, useState } from 'react'
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native'
import { HigVipNameAfterIcon } from '@/components/member/HigVipNameAfterIcon'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { roomForName } from '@/page/network/card/roomForName'
import hiddenNameLong from '@/resource/network/card/hiddenNameLong.png'
import hiddenNameShort from '@/resource/network/card/hiddenNameShort.png'

const { Line, Name, ActiveText, HiddenName } = makeParts((tokens, isDark) => ({
  Line: view({ flexDirection: 'row', alignItems: 'center' }, { hasBadge: { marginRight: 25 } }),
  Name: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, color: isDark ? tokens['common-primary'] : '#000' }),
  ActiveText: text({ marginLeft: 6, fontSize: 12, lineHeight: 16, color: isDark ? tokens['vip-text'] : '#956935' }),
  HiddenName: image({ height: 31 }, { isShort: { width: 40 }, isLong: { width: 55 } }),
}))

/** Who it is, and since when they have been away: that goes where the name leaves no room for both. */
export function CardNameLine() {
  const { card = {}, activeText, needBlur, vipColor, nameStyle, _ping } = useContactCard()
  const { width } = useWindowDimensions()
  const [fits, setFits] = useState<boolean>()
  const isActiveShown = Boolean(activeText && fits && !needBlur)
  useEffect(() => {
    if (isActiveShown) _ping?.pingActiveShow()
  }, [isActiveShown, _ping])

  if (needBlur) {
    const isShort = (card.name ?? '').length <= 2
    return <HiddenName source={isShort ? hiddenNameShort : hiddenNameLong} isShort={isShort} isLong={!isShort} />
  }
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (activeText && fits === undefined) setFits(layout.width <= roomForName(width, activeText, card))
  }
  return (
    <Line hasBadge={card.mem_st === 1}>
      <Name numberOfLines={1} onLayout={measure} style={[vipColor ? { color: vipColor } : undefined, nameStyle]}>
        {card.name}
      </Name>
      <HigVipNameAfterIcon card={card} />
      {isActiveShown ? <ActiveText numberOfLines={1}>{activeText}</ActiveText> : null}
    </Line>
  )
}
