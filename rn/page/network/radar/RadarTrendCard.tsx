/*
 * Draws a trend as a small card for one person: picture, name line, an optional green tag and a
 * corner. Taps go through `TrendTracker`, which gets a handler of this card's own when the item is
 * locked and has a `uid`. That handler asks for an unlock and opens the profile with the token it
 * receives.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { useTapOnce } from '@/core/util/useTapOnce'
import { unlockRadarPerson } from '@/page/network/radar/unlockRadarPerson'
import { GoldCorner } from '@/page/network/trend/GoldCorner'
import { linesOf } from '@/page/network/trend/TrendCardItem'
import { type TrendCardProps, TrendTracker } from '@/page/network/trend/TrendTracker'
import { trendParts } from '@/page/network/trend/trendParts'

const { ItemGradientBg, Title14 } = trendParts
/**
 * The automatic top margin takes up the free height of `Content`, so the green tag sits at the
 * bottom however tall the card is.
 */
const { Content, Avatar32, GreenTagWrap, GreenTagText } = makeParts((tokens, isDark) => ({
  Content: view({ flex: 1, alignItems: 'center', paddingHorizontal: 8, paddingBottom: 12 }),
  Avatar32: part(Avatar, { width: 32, height: 32, marginTop: 30 }),
  GreenTagWrap: view({
    maxWidth: '100%',
    marginTop: 'auto',
    paddingHorizontal: 8,
    borderRadius: 9,
    backgroundColor: isDark ? '#173229' : '#E3F6ED',
  }),
  GreenTagText: text({ fontSize: 11, lineHeight: 18, color: tokens['common-green'] }),
}))

const whole = { flex: 1 }

/** A trend that stands for a person. A tap on a locked one unlocks the profile first. */
export function RadarTrendCard(card: TrendCardProps) {
  const { item, position, from } = card
  const { uid, lock, ratio, height, top, bottom } = item
  // Within the component this `text` hides the style helper of the same name imported above.
  const { icon, text } = linesOf(item)
  // Without a token nothing opens, and the member stays on the radar. With one, the profile gets
  // it in the query together with `from` and the card's position.
  const unlock = useTapOnce(async () => {
    const trackable_token = await unlockRadarPerson(String(uid), 'visit_profile')
    if (trackable_token) open_contact_detail({ uid, query: { from, position, trackable_token } })
  })
  // An item that is not locked, or has no `uid`, passes `undefined` as `onPress`, so the unlock is
  // never asked for without a person.
  return (
    <ItemGradientBg is_first={position === 0} ratio={ratio} h={height}>
      <TrendTracker {...card} onPress={lock && uid ? unlock : undefined} style={whole}>
        <Content>
          <Avatar32 shape="round" uri={icon} />
          <Title14 bold numberOfLines={1}>
            {text}
          </Title14>
          {bottom?.text ? (
            <GreenTagWrap>
              <GreenTagText numberOfLines={1}>{bottom.text}</GreenTagText>
            </GreenTagWrap>
          ) : null}
        </Content>
        <GoldCorner>{top}</GoldCorner>
      </TrendTracker>
    </ItemGradientBg>
  )
}
