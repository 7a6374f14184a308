/*
 * Draws one sent gift in two lines: the picture, the gift's name and the receiver above, the
 * description and the time below. It holds no state and takes the fields of a record as its props,
 * with defaults for a missing gift id or receiver.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { GiftIcon } from '@/page/growth/GiftIcon'
import { GiftName } from '@/page/growth/gift/GiftName'
import type { GiftRecord } from '@/page/growth/gift/giftApi'
import { recordTime } from '@/page/growth/recordTime'

const { Row, Line, Picture, Name, Word, Receiver, Description, Time } = makeParts(tokens => {
  // Shared by the gift's name, the word after it and the receiver, so the first line keeps one
  // size and height.
  const words = { fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }
  const small = { fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }
  // Later keys win: `Word` takes its size from `words` but puts its own colour after the spread.
  // The receiver may shrink, so a long name is cut while the rest of the line keeps its width. The
  // description takes all free room and so pushes the time to the right edge.
  return {
    Row: view({ gap: 4, paddingVertical: 12, paddingHorizontal: 16 }),
    Line: view({ flexDirection: 'row', alignItems: 'center' }),
    Picture: view({ width: 24, height: 24, marginRight: 6 }),
    Name: part(GiftName, words),
    Word: text({ ...words, marginRight: 6, color: tokens['common-secondary'] }),
    Receiver: text({ ...words, flexShrink: 1, marginLeft: 4 }),
    Description: text({ ...small, flex: 1, marginRight: 12 }),
    Time: text(small),
  }
})

/** A gift, and who has got it. */
export const SentGiftRow = ({ gift_id = '', uinfo2 = {}, description, crtime }: GiftRecord) => (
  <Row>
    <Line>
      <Picture>
        <GiftIcon giftId={gift_id} resizeMode="contain" />
      </Picture>
      <Name giftId={gift_id} />
      <Word>{'\u00a0送给'}</Word>
      <Avatar uri={uinfo2.avatar} size={20} shape="round" resizeMode="stretch" />
      <Receiver numberOfLines={1}>{uinfo2.realname}</Receiver>
    </Line>
    <Line>
      <Description>{description}</Description>
      <Time>{recordTime(crtime)}</Time>
    </Line>
  </Row>
)
