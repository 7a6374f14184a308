/*
 * Puts the topic page together: the store loads the header, and from it the page builds a column
 * of sections with the posts, or their summary, at the end. The chosen order and the refresh
 * counter live here; together they key the list of posts, so a change of either starts a new one.
 * Publishing has one way in, `openPublish`, shared by the campaign block and the entrance at the
 * page's edge. The list reports back what is loaded and read, which feeds the store and the
 * publish tip.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, useEffect, useMemo, useRef, useState } from 'react'
import type { FlatList, ViewToken } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { subscribeTopic } from '@/core/events/subscribeTopic'
import { toJson } from '@/core/host/Json'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { openTopicPublish } from '@/page/content/publish/entrance/openTopicPublish'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { ActivityBlock } from '@/page/content/topic/detail/ActivityBlock'
import { AiSummaryBlock } from '@/page/content/topic/detail/AiSummaryBlock'
import { GlobalTopicDetailStore } from '@/page/content/topic/detail/GlobalTopicDetailStore'
import { GlobalTopicDetailView } from '@/page/content/topic/detail/GlobalTopicDetailView'
import { GlobalTopicFeedList } from '@/page/content/topic/detail/GlobalTopicFeedList'
import { MustReadBlock } from '@/page/content/topic/detail/MustReadBlock'
import { OrderTabs, summaryTab } from '@/page/content/topic/detail/OrderTabs'
import { isJobQuestion, PublishEntrance } from '@/page/content/topic/detail/PublishEntrance'
import { PublishTipType } from '@/page/content/topic/detail/PublishTipType'
import { type PunchShareHandle, PunchShareImage } from '@/page/content/topic/detail/PunchShareImage'
import { RecommendTopicList } from '@/page/content/topic/detail/RecommendTopicList'
import { TopicHeaderSection } from '@/page/content/topic/detail/TopicHeaderSection'
import { TopicMenu } from '@/page/content/topic/detail/TopicMenu'
import { groundOf, lookOn } from '@/page/content/topic/detail/topicLooks'
import { feedsRequest, headerRequest, topicQuery } from '@/page/content/topic/detail/topicRequest'
import { useOwnPosts } from '@/page/content/topic/detail/useOwnPosts'

const { Posts } = makeParts(() => ({ Posts: view({ minHeight: 400 }) }))

/** From this post on, the member has read a lot. */
const manyPosts = 15

/** One topic: what it is about, and what members have written into it. */
const GlobalTopicDetailPage = observer(function GlobalTopicDetailPage() {
  const context = usePageContext()
  const { req } = context
  const [store] = useState(() => new GlobalTopicDetailStore())
  // Only 'new' is taken from the address; anything else begins with 'hot'.
  const [order, setOrder] = useState(() => (topicQuery(req).sort_type === 'new' ? 'new' : 'hot'))
  // Part of the list's key: after a refresh 'hot 0' becomes 'hot 1', so React mounts a new list
  // instead of updating the old one.
  const [round, setRound] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  const list = useRef<FlatList<ReactElement>>(null)
  const shareImage = useRef<PunchShareHandle>(null)
  const ifAllowed = useIfAllowed()
  const { $header_data: header, webcid, isMoneyTopic } = store
  // A refresh may have brought no summary any more.
  const sortType = order === summaryTab && !header.ai_summary?.length ? 'hot' : order

  const load = () => store.setRequestExtra(headerRequest(req))
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    load()
    // What `listen` returns is handed to React as the cleanup, so it runs when the page closes.
    return store.listen()
  }, [store])
  useEffect(() => subscribeTopic('/content/globaltopic'), [])
  useOwnPosts(store)

  const refresh = async () => {
    setRefreshing(true)
    // A failed refresh is told in a toast, because a topic that is already on screen stays there.
    // The list starts anew in either case.
    if (!(await load())) toast(store.$error_msg)
    setRefreshing(false)
    setRound(round + 1)
  }
  const openPublish = useEffectEvent(() => {
    const { combo_circle_id, access_denied_tip } = header
    // Both are needed to refuse: the circle and the reason. The toast then ends the attempt before
    // `ifAllowed` is reached.
    if (combo_circle_id && access_denied_tip) return toast(access_denied_tip)
    const { $cmty_identity: identity } = store
    // An undefined identity is left out altogether rather than passed on as a key without a value.
    const resetParams = {
      title: webcid ? '发同事圈' : '发布岗谈',
      target: publishTargets.TopicPublishTarget,
      ...(identity !== undefined && { cmty_identity: toJson(identity) }),
    }
    // `ifAllowed` returns a function, hence the second pair of brackets; without it nothing would
    // open.
    ifAllowed(() => openTopicPublish({ context, dataStore: store, resetParams }))()
  })
  const sharePunchCard = useEffectEvent(() => {
    loading('正在生成图片', shareImage.current?.captureImage()).catch(() => toast('图片生成失败'))
  })
  const chooseOrder = useEffectEvent((order: string) => {
    // Only the summary jumps to the top; between the other orders the position is left alone.
    // `showTop` is declared further down, which works because this runs on a tap, after the render
    // has finished.
    if (order === summaryTab) showTop()
    setOrder(order)
  })
  const showTop = useEffectEvent(() => list.current?.scrollToOffset({ offset: 0, animated: false }))
  const noteReading = useEffectEvent(({ changed: [row] }: { changed: ViewToken[] }) => {
    const { total_feed_count: count = 0 } = store.$init_data ?? {}
    // Indexes start at 0, so the fifteenth post has index 14. In a topic of 6 posts the last one,
    // index 5, counts instead. Without a count the second comparison is with -1, which no row has.
    const isFar = row?.index === manyPosts - 1 || row?.index === count - 1
    if (isFar && store.$publishTipType === PublishTipType.afterReading) store.setPublishTipVisible()
  })

  // Kept as the same object until the request, the order or the circle changes, so that other
  // renders of the page do not hand the list new parameters.
  const baseParams = useMemo(() => feedsRequest(req, { sortType, webcid }), [req, sortType, webcid])
  // `Number` lets both 1 and '1' pass; an absent value becomes NaN and does not.
  const isAiProduct = Number(store.$request_extra.ai_product) === 1
  const ground = groundOf({ header, isMoneyTopic, isAiProduct })
  const isSummary = sortType === summaryTab
  // Sections that do not apply are `false` and are filtered out at the end. The filter removes
  // nothing but `false`, so a condition here has to be a real boolean: an empty string or 0 would
  // stay in the list. The keys keep the remaining sections apart when one comes or goes.
  const sections = [
    <TopicHeaderSection key="header" store={store} ground={ground} />,
    isAiProduct && <MustReadBlock key="ai-product-must-read" data={store.$ai_product_data} />,
    <ActivityBlock
      key="activity-detail"
      data={header}
      theme={lookOn[ground]}
      onPressInputArea={openPublish}
      onCalendarTodayPress={openPublish}
      onPressPunchShare={sharePunchCard}
    />,
    <OrderTabs key="order" ai_summary={header.ai_summary} sortType={sortType} onChange={chooseOrder} />,
    !webcid && !isSummary && <RecommendTopicList key="recommend-topic-list" topicId={header.id} curTab={sortType} />,
    <Posts key="main-list">
      {isSummary ? (
        <AiSummaryBlock ai_summary={header.ai_summary} topic_id={header.d_id} />
      ) : (
        <GlobalTopicFeedList
          key={`${sortType} ${round}`}
          baseParams={baseParams}
          headerData={header}
          showHostManageEntrance={Boolean(header.host_info?.mine)}
          showCircleInfo={!webcid}
          emptyText={isJobQuestion(header.pub_config) ? '有什么想问的？' : '空空如也，快来发布首条内容 ~'}
          onLoadList={store.onLoadList}
          onPublishTaskAdd={showTop}
          onViewableItemsChanged={noteReading}
        />
      )}
    </Posts>,
  ].filter(section => section !== false)

  // If this text is set, the topic is closed to the member: the view gets the error status with
  // this as its description, and no way to retry.
  const { tag_company_circle_view_desc: hiddenFrom } = header
  // A load that succeeds without an id means there is no topic, hence 'empty'. Below, this status
  // is used only while there is no id; once there is one the view gets 'success', so a refresh
  // that is running or has failed does not replace the topic.
  const status = header.id === undefined && store.$status === 'success' ? 'empty' : store.$status
  return (
    <GlobalTopicDetailView
      listRef={list}
      title={header.topic_name}
      isOnPicture={ground !== 'plain'}
      menu={<TopicMenu store={store} />}
      sections={sections}
      status={hiddenFrom ? 'error' : header.id === undefined ? status : 'success'}
      errorTitle={hiddenFrom ? '同事圈私密话题' : store.$error_msg}
      errorDesc={hiddenFrom}
      onRetry={hiddenFrom ? undefined : load}
      refreshing={refreshing}
      onRefresh={refresh}
    >
      <PublishEntrance store={store} openPublish={openPublish} />
      <PunchShareImage ref={shareImage} topic={header} />
    </GlobalTopicDetailView>
  )
})

export default GlobalTopicDetailPage
