/*
 * Lists the gifts in the member's bag page by page, each with its icon, name and the time left.
 * `usePagedList` loads the pages through `fetchGiftList`, and a broadcast of `giftsChanged`
 * refreshes them while the page is open.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { EntryRow } from '@/page/growth/EntryRow'
import { GiftIcon } from '@/page/growth/GiftIcon'
import { daysLeft } from '@/page/growth/gift/daysLeft'
import { GiftName } from '@/page/growth/gift/GiftName'
import { fetchGiftList, type GiftBagItem } from '@/page/growth/gift/giftApi'
import { giftsChanged } from '@/page/growth/gift/giftsChanged'

const { Picture, Name, Left } = makeParts(tokens => ({
  Picture: view({ width: 48, height: 48 }),
  Name: part(GiftName, { flex: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Left: text({ marginLeft: 'auto', fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * Falls back on gift and expiry where an item has no id: gift 7 with expiry 500 gets the key
 * "7-500".
 */
const keyOf = ({ id, gift_id, exp_time }: GiftBagItem) => String(id ?? `${gift_id}-${exp_time}`)

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const renderGift = ({ item: { gift_id, exp_time } }: { item: GiftBagItem }) => (
  <EntryRow>
    <Picture>
      <GiftIcon giftId={gift_id} />
    </Picture>
    <Name giftId={gift_id} numberOfLines={1} />
    <Left>{daysLeft(exp_time)}</Left>
  </EntryRow>
)

/** Gifts that the member has bought and not given yet. */
export default function GiftBag() {
  const gifts = usePagedList({ fetcher: fetchGiftList })
  // Without this an open bag would go on showing the gifts as they were before the change.
  useBroadcast(giftsChanged, gifts.refresh)
  return (
    <Page pageTitle="礼物背包">
      <PagedFlatList
        pages={gifts}
        keyExtractor={keyOf}
        renderItem={renderGift}
        emptyText="背包还是空的，去礼物商城看看吧"
      />
    </Page>
  )
}
