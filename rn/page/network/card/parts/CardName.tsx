import { useCardConfig, useCardData } from '@/page/network/card/context/CardContext'
import { HiddenName } from '@/page/network/card/parts/HiddenName'
import { nameRowParts } from '@/page/network/card/parts/nameRowParts'

/** The name of the card's person, unless it may not be seen yet. */
export function CardName() {
  const { name } = useCardData().card ?? {}
  const { needBlur, vipColor, nameStyle } = useCardConfig()
  return needBlur ? (
    <HiddenName name={name} height={22} />
  ) : (
    <nameRowParts.NameText numberOfLines={1} style={[vipColor ? { color: vipColor } : undefined, nameStyle]}>
      {name}
    </nameRowParts.NameText>
  )
}
