/*
 * Draws one row of the gift ranking: rank, picture, name with an optional line of works, and the
 * number of gifts. It holds no state, and a press anywhere on the row calls `onPress`.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { RankedMember } from '@/page/growth/gift/giftApi'

interface Props {
  member: RankedMember
  /**
   * Shown as given; the row does not work it out from the member.
   */
  rank: number
  /**
   * Gets no argument, so the caller must bind the member itself.
   */
  onPress: () => void
}

/**
 * The least width of `Rank` lets names begin at the same place for short ranks. `Words` takes the
 * room left over, which pushes the count to the right edge.
 */
const { Row, Rank, Words, Name, Work, Count } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16 }),
  Rank: text({ minWidth: 24, fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-secondary'] }),
  Words: view({ flex: 1 }),
  Name: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Work: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Count: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** One member below the podium. */
export const GiftRankRow = ({ member: { avatar, name, compos, gift_count = 0 }, rank, onPress }: Props) => (
  <Row accessibilityRole="link" onPress={onPress}>
    <Rank>{rank}</Rank>
    <Avatar uri={avatar} size="m" shape="round" />
    <Words>
      <Name numberOfLines={1}>{name}</Name>
      {compos ? <Work numberOfLines={1}>{compos}</Work> : null}
    </Words>
    <Count>{`${gift_count} 件`}</Count>
  </Row>
)
