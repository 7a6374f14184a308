/*
 * Lists the reasons for recommending a person, one text per line. The server's `lightdata` comes
 * first, with a line from `getLine2` as the substitute, and the `lightdata_v2` entries follow in
 * either case.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { getLine2 } from '@/page/network/card/contactLines'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'

const { Spot, SpotBox } = makeParts(tokens => ({
  Spot: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  SpotBox: part(TapBox, {}),
}))

/** What speaks for the person of the card. Further lights may do something of the list's. */
export function CardLights() {
  const { card = {}, light_gap = 2, light_v2_gap = 2, light_touchable = true, ...row } = useContactCard()
  // The row's count wins over the card's own, even when it is 0.
  const { cmf_count = card.cmf, onPressLightDataV2: press } = row
  // `lightspot` may be one text or several: `flatMap` flattens both and drops empty ones.
  const told = card.lightdata?.flatMap(({ lightspot }) => lightspot || []) ?? []
  // The field of work shows only when there are no common friends. With profession '设计' and no
  // relations, a count of 3 gives '3个共同好友' and a count of 0 gives '设计'.
  const lines = told.length > 0 ? told : [getLine2({ ...card, cmf: cmf_count }, true, !cmf_count)]
  return (
    <>
      {lines.filter(Boolean).map((words, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may say the same twice
        <Spot key={index} numberOfLines={1} style={{ marginTop: light_gap }}>
          {words}
        </Spot>
      ))}
      {card.lightdata_v2?.map((light, index) => (
        <SpotBox
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          key={index}
          onPress={press && light_touchable ? () => press(light) : undefined}
          style={{ marginTop: light_v2_gap }}
        >
          <Spot numberOfLines={1}>{light.lightspot}</Spot>
        </SpotBox>
      ))}
    </>
  )
}
