/*
 * Lists the gifts the member has sent, newest state first from the server and then page by page as
 * the list is scrolled. Each record is drawn by `SentGiftRow` inside a link to the receiver and a
 * tracker that reports when it is seen. Pulling down and the `giftsChanged` broadcast both start
 * the same refresh. The footer shows the loading status and takes the tap that tries a failed page
 * again.
 */
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { ListStatusFooter } from '@/components/loader/ListStatusFooter'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { useBroadcast } from '@/core/events/useBroadcast'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { fetchGiftHistory, type GiftRecord } from '@/page/growth/gift/giftApi'
import { giftsChanged } from '@/page/growth/gift/giftsChanged'
import { memberTarget } from '@/page/growth/gift/memberTarget'
import { SentGiftRow } from '@/page/growth/gift/SentGiftRow'

interface Props {
  /** Read by the tabs around it. */
  tabLabel?: string
  /** 0 for all, 1 for gifts under real names, 2 for those under nicknames. */
  nameType: number
}

const { Frame } = makeParts(tokens => ({ Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }) }))

/**
 * Serves as the key of the row and of its exposure, so both mean the same record.
 */
const keyOf = ({ id }: GiftRecord) => String(id)
/**
 * Stands outside the component so that the list gets the same function on each render.
 */
const renderGift = ({ item }: ListRenderItemInfo<GiftRecord>) => <SentGift {...item} />

/**
 * A component of its own, because it reads the page context with a hook and `renderGift` is a
 * plain function. Without a receiver `memberTarget` gives an empty link.
 */
function SentGift(gift: GiftRecord) {
  const { auth_info } = usePageContext()
  const { gift_id, uinfo2 } = gift
  return (
    <ExposureTracker
      event="my_send.gift_list"
      exposureKey={keyOf(gift)}
      extra={{ gift_id, recv_uid: uinfo2?.uid }}
      accessibilityRole="none"
      wrap
    >
      <HrefLink href={memberTarget(uinfo2, auth_info.u)}>
        <SentGiftRow {...gift} />
      </HrefLink>
    </ExposureTracker>
  )
}

/** What the member has given, and to whom. */
export function SentGiftList({ nameType }: Props) {
  const gifts = usePagedList({ fetcher: fetchGiftHistory, filter: { category: 'sent', nameType } })
  // A gift given on another page shows up here without a pull.
  useBroadcast(giftsChanged, gifts.refresh)
  const { list, loaderStatus, refreshing, refresh, fetchMore } = gifts
  // The next page is asked for when less than half the visible length is left below, and only
  // while the status is empty, so reaching the end while loading or after the last page asks for
  // nothing.
  return (
    <Frame>
      <ExposureContainer exposureMode="virtualList">
        <KTFlatList
          data={list}
          keyExtractor={keyOf}
          renderItem={renderGift}
          refreshing={refreshing}
          onRefresh={refresh}
          onEndReachedThreshold={0.5}
          onEndReached={() => {
            // What has failed waits for a tap.
            if (loaderStatus === '') fetchMore()
          }}
          ListFooterComponent={
            <ListStatusFooter status={loaderStatus} emptyText="你的送礼旅程还尚未开始哦～" clickError={fetchMore} />
          }
        />
      </ExposureContainer>
    </Frame>
  )
}
