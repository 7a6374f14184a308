/*
 * Stacks the entries of the first level as rows and passes a tap up with the entry and its place.
 * The height function cuts the list as the rendering does, so the two must change together.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { UnwillItem } from '@/page/post/bar/unwill/UnwillItem'
import { shownUnwills, unwillRowHeight } from '@/page/post/bar/unwill/unwillRows'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Props {
  data: { items?: UnwillEntry[] }
  onClickItem: (tapped: { item: UnwillEntry; index: number }) => void
}

/**
 * Stands above and below the rows, hence twice in the height.
 */
const inset = 8

const { List } = makeParts(() => ({ List: view({ paddingVertical: inset }) }))

/**
 * Four entries give 2 * 8 + 4 * 52 = 224; twelve are cut to ten and give 536.
 */
export const getUnwillItemListHeight = (items?: UnwillEntry[]) =>
  2 * inset + shownUnwills(items).length * unwillRowHeight

/** The first level of reasons. */
export const UnwillItemList = ({ data, onClickItem }: Props) => (
  <List>
    {shownUnwills(data.items).map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: reasons have no ids, and never change places
      <UnwillItem key={index} data={item} hasLine={index > 0} onPress={() => onClickItem({ item, index })} />
    ))}
  </List>
)
