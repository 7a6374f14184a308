/*
 * Shows the page of one topic in a circle: its header, two columns of posts ordered by hot or new,
 * and a floating button to write into it. One CircleTopicStore lives as long as the page and is
 * filled by load when the page opens. From then on GossipColumnPanel drives the posts, asking
 * getList for pages and refresh for a reload of everything, and both reject when the posts fail. A
 * refusal to read the topic replaces the whole page with a prompt.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { plainReq } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { GossipColumnPanel } from '@/page/content/anonymous/list/GossipColumnPanel'
import type { TopicRequest } from '@/page/content/circle/api/circleTopicApi'
import { CircleTopicHeader } from '@/page/content/circle/topic/CircleTopicHeader'
import { CircleTopicStore, type TopicPosts, type Unauthorized } from '@/page/content/circle/topic/CircleTopicStore'
import { renderPublishIcon } from '@/page/content/circle/topic/renderPublishIcon'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { openTopicPublish } from '@/page/content/publish/entrance/openTopicPublish'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

const { Whole, Refused } = makeParts(() => ({
  Whole: view({ flex: 1 }),
  Refused: view({ flex: 1, justifyContent: 'center', paddingBottom: 120 }),
}))

/** The orders of the posts. */
const tabs = [
  { id: 'hot', name: '热门', type: 'gossip' },
  { id: 'new', name: '最新', type: 'gossip' },
]

const tips: Record<Unauthorized['verifyResult'], { title: string; subtitle: string; btnText: string }> = {
  unauthorized: { title: '这个话题只给同事看', subtitle: '认证在职以后，就能看到大家在聊什么', btnText: '去认证' },
  unauthorizedForPrevStaff: {
    title: '这个话题只给在职的同事看',
    subtitle: '如果你又回来了，更新一下在职状态就能看到',
    btnText: '去更新',
  },
}

const extraFeedInfo = { tab: 'circle_topic', page_belong: 'circle_topic' }

/**
 * The store answers null for failed posts. Here that becomes a rejection, so the panel can't take
 * a failure for an empty page. The reason is carried under both msg and message.
 */
function posts(page: TopicPosts | null, reason: string) {
  if (!page) throw { msg: reason, message: reason }
  return page
}

/** A topic that lives in one circle, with what was written into it. */
const CircleTopicPage = observer(function CircleTopicPage() {
  const context = usePageContext()
  const [store] = useState(() => new CircleTopicStore())
  // Holds the first page of posts for the life of this component. The store overwrites $init_data
  // with every page it gets, so the panel must not be given that field directly.
  const firstPage = useRef<TopicPosts>(undefined)
  // All route fields but component go along as request fields, so what the opener puts into the
  // route reaches the server calls.
  const { component: _component, ...route } = plainReq(context.req)
  // findIndex gives -1 when sort_type is missing or unknown, and Math.max lifts that to 0. So
  // 'new' opens tab 1, and no sort_type opens tab 0, the hot one.
  const first = Math.max(
    0,
    tabs.findIndex(({ id }) => id === route.sort_type),
  )
  // Resolves to the four results in the store's order: header, posts, topic list, identity. Called
  // without an order, as on opening or after a tap on the error, it uses the tab the route asked
  // for.
  const load = (order = first) => store.setRequestExtra({ ...route, sort_type: tabs[order]?.id } as TopicRequest)

  // No host refreshes a page of its own.
  useFeedListPage({ tabName: 'circle_topic', onRefresh() {} })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => void load(), [store])

  // The await comes first among the arguments, so $error_msg is read after the request has ended
  // and belongs to it.
  const getList = async (page: number, order: number) =>
    posts(await store.get_list({ page, sortType: tabs[order]?.id }), store.$error_msg)
  // Reloads the header and the topic list too, not just the posts. Old posts stay in the store
  // when this fails, so the page keeps its success status and the toast is what tells the member.
  const refresh = async (order: number) => {
    const [, page] = await load(order)
    if (!page) toast(store.$error_msg)
    return posts(page, store.$error_msg)
  }

  const { $unauthorized_data: refused, $init_data, $noJudge, $status, $header_data, $topic_show_type } = store
  // Without its name the editor would put the post into no topic.
  const isKnown = store.$gossip_topics.length > 0
  // Further pages are the panel's, and need not draw it.
  firstPage.current ??= $init_data
  // Both undefined, before the first answer, and 0 give true; a value such as 1 gives false.
  const hasAuthority = !store.$is_general_circle_glanced
  // The store is read inside the callback, so the editor gets the topic and identity known at that
  // moment, not those of the last drawing.
  const publishGossip = useIfAllowed(hasAuthority)(() => {
    const { $gossip_topics, $gossip_source_topics, $cmty_identity: identity, $request_extra } = store
    // Not every page of posts names the circle.
    const webcid = store.$webcid ?? $request_extra.webcid
    // A missing circle_type makes Number give NaN, which falls to undefined, while '5' becomes 5.
    // An identity that hasn't been loaded is left out altogether.
    const resetParams = {
      title: '发到话题',
      circle_type: Number(route.circle_type) || undefined,
      gossip_source_topics: toJson($gossip_source_topics),
      ...(identity !== undefined && { cmty_identity: toJson(identity) }),
      extra_infomation: { fr: 'circle_topic' },
    }
    openTopicPublish({ context, dataStore: { $gossip_topics, webcid }, resetParams })
  })

  // This return has to stay below all the hooks above, since a refusal arrives after the first
  // drawing and React needs the same hooks each time. Without a target there is no button text.
  if (refused?.showTip) {
    const { btnText, ...words } = tips[refused.verifyResult]
    const { authorizedTarget: target } = refused
    return (
      <Page pageTitle={$header_data.topic_name}>
        <Refused>
          <EmptyPageView {...words} btnText={target && btnText} btnClick={() => openSchemaThrottle(context, target)} />
        </Refused>
      </Page>
    )
  }
  // $noJudge goes first: a hidden topic shows its message as an empty page without a retry. An
  // empty $status means the load is over, hence 'success'.
  const status = $noJudge ? 'empty' : $status || 'success'
  return (
    <PageContext value={{ ...context, has_authority: hasAuthority }}>
      <Page
        pageTitle="话题"
        loaderStatus={status}
        loaderErrorTitle={store.$error_msg}
        emptyText={$noJudge}
        onErrorClick={() => load()}
      >
        <Whole>
          <GossipColumnPanel
            tabs={tabs}
            header={<CircleTopicHeader store={store} />}
            initialTabIndex={first}
            initial_data={firstPage.current}
            getList={getList}
            refresh={refresh}
            circleId={store.$webcid}
            topic_id={route.topic_id as TopicRequest['topic_id']}
            canPull
            extraFeedInfo={extraFeedInfo}
            onFreshGossipAdded={store.get_header}
          />
          {renderPublishIcon({ ...$header_data, publishGossip }, isKnown, $topic_show_type === 1)}
        </Whole>
      </Page>
    </PageContext>
  )
})

export default CircleTopicPage
