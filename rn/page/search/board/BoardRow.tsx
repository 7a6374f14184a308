/*
 * Draws one line of a board at a fixed height: a mark or number in front, the words, an icon, and
 * signs at the far end. Whether a rank is given decides between the two forms. An ad gets a
 * promoted mark and a label, while a ranked word gets its place and, where the item has them, new
 * members, a rising sign and a picture.
 */
import { Image, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'
import { rankPictures } from '@/page/search/board/rankPictures'
import type { BoardItem } from '@/page/search/request/homeRecords'
import { NewMembers } from '@/page/search/suggest/NewMembers'
import adLabel from '@/resource/search/adLabel.png'
import promoted from '@/resource/search/promoted.png'
import rising from '@/resource/search/rising.png'

/**
 * RankBoardTabs multiplies this by the number of words to reserve the height of a board, so a row
 * must not grow beyond it. Longer words are cut to one line.
 */
export const boardRowHeight = 40

interface Props {
  item: BoardItem
  /** From 0. An ad has none. */
  rank?: number
  isLast: boolean
  onPress: () => void
}

const { Row, Mark, Rank, Words, Icon, End, IconDesc } = makeParts((tokens, isDark) => ({
  Row: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: boardRowHeight,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: tokens['common-border'],
    },
    { isLast: { borderBottomWidth: 0 } },
  ),
  Mark: image({ width: 20, height: 20 }),
  Rank: text({
    width: 20,
    fontSize: 14,
    fontWeight: '600',
    textAlign: 'center',
    color: isDark ? tokens['vip-text'] : '#FFA408',
  }),
  Words: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Icon: netImage({ width: 16, height: 16 }),
  End: view({ flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' }),
  IconDesc: netImage({ width: 28, height: 16 }),
}))

/** A word of a board: its rank, or the mark of an ad in its place. */
export function BoardRow({ item, rank, isLast, onPress }: Props) {
  // Only the first icon is drawn, and an item without icons is fine.
  const { show_text, icons: [icon] = [], new_join_cnt, hot_rise_up, icon_desc } = item
  // Compared with undefined because the first word has rank 0, which is falsy.
  const isAd = rank === undefined
  // Ranks beyond the pictures find none here and are written as a number, counted from 1: rank 10
  // shows 11.
  const picture = isAd ? promoted : rankPictures[rank]
  return (
    <Row isLast={isLast} pressThrottle={500} onPress={onPress}>
      {picture ? <Mark source={picture} /> : <Rank>{(rank ?? 0) + 1}</Rank>}
      <Words numberOfLines={1}>{show_text}</Words>
      {icon ? <Icon source={{ uri: icon }} resizeMode="contain" /> : null}
      <End>
        {isAd ? (
          <Image source={adLabel} accessibilityLabel="广告" style={styles.label} />
        ) : (
          <>
            <NewMembers count={new_join_cnt} />
            {hot_rise_up === 1 ? <Image source={rising} accessibilityLabel="上升" style={styles.rising} /> : null}
            {icon_desc ? <IconDesc source={{ uri: icon_desc }} resizeMode="contain" /> : null}
          </>
        )}
      </End>
    </Row>
  )
}

const styles = StyleSheet.create({ label: { width: 28, height: 16 }, rising: { width: 14, height: 14 } })
