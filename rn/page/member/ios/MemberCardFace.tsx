/*
 * Draws one membership as a card, with colours and background picked by `memberCardLook` from the
 * card's `mem_id` and words and cost taken from `mem_card`. The background and the optional
 * dimming layer come first, so the name, description and foot are painted over them. Whatever the
 * caller passes as children shares the foot with the price.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { covering } from '@/components/image/covering'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { memberCardLook } from '@/page/member/ios/memberCardLook'
import type { VipCard } from '@/page/member/ios/VipCard'
import { yuanText } from '@/page/member/pay/model/yuanText'

interface Props {
  card: VipCard
  /** At the lower edge, behind the price. */
  children?: ReactNode
}

/**
 * `overflow: 'hidden'` clips the picture and the dimmer to the rounded corners of `Face`.
 */
const { Face, Ground, Dimmer, Name, Desc, Foot, Price } = makeParts(() => ({
  Face: view({ justifyContent: 'space-between', minHeight: 148, padding: 20, borderRadius: 12, overflow: 'hidden' }),
  Ground: image(covering),
  Dimmer: view({ ...covering, backgroundColor: 'rgba(51, 35, 27, 0.88)' }),
  Name: text({ fontSize: 20, lineHeight: 28, fontWeight: '600' }),
  Desc: text({ marginTop: 4, fontSize: 13, lineHeight: 18 }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 }),
  Price: text({ fontSize: 22, lineHeight: 28, fontWeight: '600' }),
}))

/** A kind of membership as a card: its name, what it is for, and its price. */
export function MemberCardFace({ card: { mem_id, mem_card = {} }, children }: Props) {
  // A missing cost gives an empty price, not a missing one: with two children in `Foot`,
  // `space-between` still holds the caller's button at the right edge. A cost of 0 counts as known
  // and is written out as a price.
  const { ground, isDimmed, title, desc, price } = memberCardLook(mem_id)
  return (
    <Face>
      <Ground source={ground} resizeMode="cover" />
      {isDimmed ? <Dimmer /> : null}
      <View>
        <Name numberOfLines={1} style={{ color: title }}>
          {mem_card.name}
        </Name>
        <Desc numberOfLines={2} style={{ color: desc }}>
          {mem_card.desc}
        </Desc>
      </View>
      <Foot>
        <Price style={{ color: price }}>{mem_card.cost === undefined ? '' : yuanText(mem_card.cost, 0)}</Price>
        {children}
      </Foot>
    </Face>
  )
}
