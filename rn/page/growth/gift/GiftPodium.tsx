/*
 * Draws three places side by side with the first in the middle, larger and higher than the others.
 * Each place is filled from `members` by its index, and one without a member gets an empty circle.
 * The caller decides what a press on a person does and, through `giveTo`, who gets a button for
 * giving.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { RankedMember } from '@/page/growth/gift/giftApi'

interface Props {
  /** The first three at most. Nothing while nobody knows them. */
  members?: readonly RankedMember[]
  /**
   * Called for a press on the picture, rank or name; the button for giving lies outside that area.
   */
  onOpen: (member: RankedMember) => void
  /** Nothing for the member himself. */
  giveTo: (member: RankedMember) => (() => void) | undefined
}

/**
 * `Podium` aligns its places at the bottom, so the margin of 20 under the first lifts it. The
 * negative margin of `Rank` draws the badge over the lower edge of the picture. `Gift` has a fixed
 * height, so a place without a button stays level with the others.
 */
const { Podium, Place, Person, Rank, RankText, Name, Count, Free, Gift } = makeParts(() => ({
  Podium: view({ flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 16 }),
  Place: view({ flex: 1, alignItems: 'center', paddingHorizontal: 4 }, { first: { marginBottom: 20 } }),
  Person: touchable({ alignItems: 'center', maxWidth: '100%' }),
  Rank: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    marginTop: -12,
    borderRadius: 10,
    backgroundColor: '#EDCD9F',
  }),
  RankText: text({ fontSize: 12, lineHeight: 16, fontWeight: '600', color: '#573300' }),
  Name: text({ marginTop: 4, fontSize: 14, lineHeight: 20, fontWeight: '600', color: '#fff' }),
  Count: text({ fontSize: 12, lineHeight: 17, color: '#FFE3EA' }),
  Free: view({ borderRadius: 999, borderWidth: 1, borderStyle: 'dashed', borderColor: '#fff' }),
  Gift: view({ height: 28, marginTop: 8 }),
}))

/** From left to right. */
const places = [1, 0, 2]

/** The first three, the first of them in the middle. */
export const GiftPodium = ({ members, onOpen, giveTo }: Props) => (
  <Podium>
    {places.map(place => {
      // Missing both before the members are loaded and when fewer than three are ranked. With two
      // members, index 2 finds nobody.
      const member = members?.[place]
      const size = place === 0 ? 72 : 56
      const rank = (
        <Rank>
          <RankText>{place + 1}</RankText>
        </Rank>
      )
      // The blank texts and the empty `Gift` keep the place as high as a taken one, so nothing
      // moves when members arrive. The words for a vacant place appear only once the members are
      // known.
      if (!member) {
        return (
          <Place key={place} first={place === 0}>
            <Free style={{ width: size, height: size }} />
            {rank}
            <Name>{members ? '虚位以待' : ' '}</Name>
            <Count> </Count>
            <Gift />
          </Place>
        )
      }
      // Asked during rendering, not on press, because the answer decides whether there is a button
      // at all.
      const give = giveTo(member)
      return (
        <Place key={place} first={place === 0}>
          <Person accessibilityRole="link" accessibilityLabel={member.name} onPress={() => onOpen(member)}>
            <Avatar uri={member.avatar} size={size} shape="round" border="#fff" />
            {rank}
            <Name numberOfLines={1}>{member.name}</Name>
          </Person>
          <Count>{`${member.gift_count ?? 0} 件礼物`}</Count>
          <Gift>
            {give ? (
              <Button type="button_xs_exact_white_round" onClick={give}>
                送礼
              </Button>
            ) : null}
          </Gift>
        </Place>
      )
    })}
  </Podium>
)
