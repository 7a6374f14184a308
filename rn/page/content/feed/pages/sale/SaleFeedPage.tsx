/*
 * Joins the store, the publish queue and the list for a seller. The store loads and listens while
 * the page is mounted, usePublishQueue tells the same store about posts being sent, and the cards
 * report back through store.changeListData. The list follows list_data, and the head above it
 * appears with the first answer that carries a name.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'
import { ProductFeedCard } from '@/page/content/feed/pages/sale/ProductFeedCard'
import { ProductFeedStore } from '@/page/content/feed/pages/sale/ProductFeedStore'
import {
  handleListOnClickVisitBtn,
  handleListOnFeedSuccessAnimateFinished,
} from '@/page/content/feed/pages/sale/productFeedList'
import {
  enterpriseConsult,
  MEMBER_SALE_FEED_CONTAINER_ID,
  MEMBER_SALE_FEED_TARGET,
  openPublishFeed,
} from '@/page/content/feed/pages/sale/productFeeds'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * Made once outside the component, so the hook gets the same array on every render.
 */
const queues = [[MEMBER_SALE_FEED_CONTAINER_ID, MEMBER_SALE_FEED_TARGET]] as const

const { Head, Lines, Name, Count } = makeParts(tokens => ({
  Head: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Count: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * The hash comes first because a queued post has it before it has an id; keyed by id, the card
 * would be mounted anew the moment the post goes online.
 */
const keyOf = ({ hash, id }: FeedItem) => String(hash ?? id)

/** The product posts of a sales member, and who has seen them. */
const SaleFeedPage = observer(function SaleFeedPage() {
  const { react_id } = usePageContext()
  const [store] = useState(() => new ProductFeedStore())
  // open returns the function that stops the broadcasts and closes the pages; React runs it on
  // unmount.
  useEffect(() => store.open(), [store])
  usePublishQueue({ store, queues })

  // Stays the same function while the store does, so a render of the page does not hand the list a
  // new renderer.
  const renderPost = useCallback(
    ({ item }: { item: FeedItem }) => (
      <ProductFeedCard
        item={item}
        onVisitorsSeen={id => handleListOnClickVisitBtn(id, store.changeListData)}
        onSuccessSeen={id => handleListOnFeedSuccessAnimateFinished(id, store.changeListData)}
      />
    ),
    [store],
  )
  // Reading list_data here makes the page itself observe it; an update that changes something is a
  // new object and so draws the list again.
  const pages = store.pages.of(store.list_data.feed_data ?? [])
  // Under posts that are on their way, too, the member learns that the others did not come.
  const moreStatus = pages.status === 'error' ? 'error' : pages.moreStatus
  return (
    <Page pageTitle="产品动态">
      <PagedFlatList
        pages={{ ...pages, moreStatus }}
        keyExtractor={keyOf}
        renderItem={renderPost}
        ListHeaderComponent={<SellerHead store={store} />}
        emptyText="发布产品动态，高效捕捉销售线索"
        footerText="没有更多动态了"
        contentContainerStyle={room}
      />
      <PublishButton onPress={() => openPublishFeed({ react_id })} />
    </Page>
  )
})

/** Above the posts, once it is known whose they are. */
const SellerHead = observer(function SellerHead({ store }: { store: ProductFeedStore }) {
  const { name, avatar } = store.my_info
  const { isSending, send } = useSending(async () => {
    const { ret, msg } = await enterpriseConsult('member_sale_feed')
    // The type of msg is not taken for granted: anything but a string is passed over. Without
    // words, ret 1 gives the thanks and any other ret the failure text.
    const words = typeof msg === 'string' ? msg : ''
    toast(words || (ret === 1 ? '已收到咨询，顾问会尽快联系你' : '操作失败，请稍后重试'))
  })
  return name ? (
    <Head>
      <Avatar uri={avatar} size={44} shape="round" />
      <Lines>
        <Name numberOfLines={1}>{name}</Name>
        <Count>{`${store.list_data.total ?? 0}条产品动态`}</Count>
      </Lines>
      <Button type="button_s_exact_gray_round" sending={isSending} onClick={send}>
        企业咨询
      </Button>
    </Head>
  ) : null
})

// The last post can be scrolled out from under the button.
const room = { paddingBottom: 96 }

export default SaleFeedPage
