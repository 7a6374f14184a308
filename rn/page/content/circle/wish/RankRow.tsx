/*
 * Draws one line of the ranking: medal or number, avatar, wish, author, blessing value and bonus.
 * The place comes from the entry, while text, author and value are read from its card through
 * watchRecord, so the row can follow changes made to the card itself. A press opens the wish's
 * detail page with the card as first data. An entry without a card still draws, with those parts
 * left empty.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { calculateBonus, RANK_ICONS } from '@/page/content/circle/wish/rankRules'
import type { RankEntry } from '@/page/content/circle/wish/wishRecords'
import { openGossipDetailV2 } from '@/page/content/gossip/open/openGossipDetail'
import { formatBlessValue } from '@/page/content/gossip/wish/formatBlessValue'
import type { Gossip } from '@/page/record/gossip/Gossip'

const { Row, Place, Medal, Digits, Texts, Wish, Name, Values, Value, Bonus } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 68,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Place: view({ alignItems: 'center', justifyContent: 'center', width: 24, height: 28 }),
  Medal: image({ position: 'absolute', top: 0, left: 0, width: 24, height: 28 }),
  Digits: text(
    { fontSize: 15, fontWeight: '600', color: tokens['common-tertiary'] },
    { onMedal: { color: '#FFFFFF' } },
  ),
  Texts: view({ flex: 1, gap: 2 }),
  Wish: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Name: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Values: view({ alignItems: 'flex-end', gap: 2 }),
  Value: text({ fontSize: 14, fontWeight: '600', color: tokens['vip-text'] }),
  Bonus: text({ fontSize: 12, color: tokens['common-red'] }),
}))

/** A wish in the ranking: its place, what it was given, and what its author wins. */
export const RankRow = observer(function RankRow({ entry }: { entry: RankEntry }) {
  const context = usePageContext()
  // A missing rank becomes 0, which stands for no place: the row then shows '-' and no medal.
  const { gid, rank = 0, assist_value } = entry
  // Falls back to one shared empty record rather than a new {} each time, so the watched object
  // stays the same between renders.
  const { author_info: author, text: wish, egid, wish_card_data } = watchRecord(entry.card ?? nobody)
  // Ranks count from 1 and the icons from 0: rank 1 takes RANK_ICONS[0]. Rank 0 looks up index -1
  // and ranks past the end find nothing either; both give undefined and so no medal.
  const medal = RANK_ICONS[rank - 1]
  // A falsy bonus draws no line, and the value then stands alone on the right.
  const bonus = calculateBonus(rank)
  return (
    <Row onPress={() => openGossipDetailV2({ context, gid, egid, data: entry.card })}>
      <Place>
        {medal ? <Medal source={medal} /> : null}
        <Digits onMedal={Boolean(medal)}>{rank || '-'}</Digits>
      </Place>
      <Avatar uri={author?.avatar} size={36} shape="round" />
      <Texts>
        <Wish numberOfLines={1}>{wish}</Wish>
        <Name numberOfLines={1}>{author?.name}</Name>
      </Texts>
      <Values>
        <Value>{formatBlessValue(wish_card_data?.injected_value ?? assist_value)}</Value>
        {bonus ? <Bonus>{bonus}</Bonus> : null}
      </Values>
    </Row>
  )
})

/**
 * Shared by all rows without a card, so nothing may write to it. It can stand below the component
 * because it is read only on rendering, after the module has run.
 */
const nobody: Gossip = {}
