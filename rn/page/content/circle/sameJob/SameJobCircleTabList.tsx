/*
 * Shows the posts of one circle, or the choice of circles while none is set. The store holds the
 * circle, its posts and the load states, and this observer redraws from them. On opening, the
 * circle comes from the route or else from the one the server remembers, and each choice sets the
 * store before loading. Publishing runs through one function, shared by the page's own button and
 * the entries inside InCircle, that first checks whether the member may write here.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { type ListRenderItemInfo, View } from 'react-native'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { DEVICE_HEIGHT } from '@/components/scale/design750'
import { readRoute } from '@/core/config/routeFields'
import { hostRefresh } from '@/core/events/hostRefresh'
import { useBroadcast } from '@/core/events/useBroadcast'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { CircleListItem } from '@/page/content/circle/item/CircleListItem'
import { InCircle } from '@/page/content/circle/item/InCircle'
import { ColourBand } from '@/page/content/circle/sameJob/ColourBand'
import { CurrentMajor } from '@/page/content/circle/sameJob/CurrentMajor'
import { MajorChoice } from '@/page/content/circle/sameJob/MajorChoice'
import { type Chosen, publishToMajor } from '@/page/content/circle/sameJob/publishToMajor'
import { SameJobCircleStore } from '@/page/content/circle/sameJob/SameJobCircleStore'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { aboveTabs } from '@/page/content/feed/pages/subtab/aboveTabs'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import { useFeedTab } from '@/page/content/feed/pages/subtab/useFeedTab'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import type { PublishedFromPage } from '@/page/content/publish/queue/publishedFromPage'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const route = record({ major_id: text, ecid: text })

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  listStore?: SameJobCircleStore
}

const tabName = 'general_circle_tab'

const { Ground, Loader } = makeParts(tokens => ({
  Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Loader: part(StatusLoader, { position: 'absolute', top: 200, right: 0, left: 0 }),
}))

/**
 * Measured from the top of the screen: a height of 800 puts the button at 480.
 */
const publishPlace = { top: DEVICE_HEIGHT * 0.6, right: 28, bottom: undefined }

/**
 * Kept outside the component, so the list gets the same function on each redraw.
 */
const drawEntry = ({ item, index }: ListRenderItemInfo<FeedItem>) => <CircleListItem feedData={item} position={index} />

/** What people of the member's job write, in a tab of the host. */
const SameJobCircleTabList = observer(function SameJobCircleTabList({ listStore }: Props) {
  const page = usePageContext()
  const { react_id, req } = page
  // The initialiser runs once per mounted page. A different listStore passed later is not taken
  // up, so the effect below does not run again for it.
  const [store] = useState(() => listStore ?? new SameJobCircleStore())
  const { major_id, circle_top, loaderStatus, loadMoreStatus, extraFeedInfo, allMajors } = store
  const { color, circle_name } = circle_top
  // The store starts with 0, so writing counts as allowed until a first page says otherwise; 1
  // turns this to false.
  const hasAuthority = !store.is_general_circle_glanced
  // Known before its posts are here, and when they are not to be had.
  const name = circle_name || allMajors.find(({ id }) => isSameId(id, major_id))?.name

  // May run twice in a row. Without a circle, initList fetches the circles and answers nothing; if
  // the reply named a latest one, say 9001, choose sets it and calls this again. By then major_id
  // is set, so it goes no further. When the circles could not be fetched on opening, latestMajorId
  // is still undefined and the error stays on show.
  const initPage = async (): Promise<void> => {
    const reply = await store.initList()
    if (reply) setEntrance(reply.template_id)
    if (!store.major_id && store.latestMajorId) await choose(store.latestMajorId)
  }
  // The order matters: initList reads major_id from the store, so the circle must be set before
  // the load starts. Without an ecid the store looks it up among the known circles and falls back
  // to the id.
  const choose = (id: number | string, ecid?: string) => {
    store.setCurMajorId(id, ecid)
    return initPage()
  }
  const { scrollViewRef, setEntrance } = useFeedTab({
    store,
    tabName,
    // With a circle the store refreshes its list. Without one there is no list to refresh, so the
    // opening steps run again and the host is told here that they have ended, with the message of
    // a failure or an empty text.
    async refresh(tellStart) {
      if (store.major_id) return store.refreshData(tellStart)
      await initPage()
      hostRefresh.complete(store.loaderStatus === 'error' ? store.loaderErrorMsg : '')
    },
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    // A circle in the route goes before the remembered one, which is looked for just when the
    // route names none.
    const { major_id, ecid } = readRoute(req, route)
    if (major_id) choose(major_id, ecid)
    else initPage()
    responseAuthorize(page)
    return removeEventEmitter
  }, [store])

  // The event is passed on unfiltered; setPublishData drops a post whose circle is not the one on
  // show.
  useBroadcast(publishSucceeded, event => {
    scrollViewRef.current?.scrollToOffset({ offset: 0, animated: true })
    store.setPublishData(event as PublishedFromPage, react_id)
  })

  const ifAllowed = useIfAllowed(hasAuthority)
  // ifAllowed wraps the step and gives back a function, hence the call at the end. The page's own
  // button passes no choice, while a topic's card can name its topic.
  const publishGossip = (chosen?: Chosen) => ifAllowed(() => publishToMajor(react_id, store, chosen))()
  // The notice of an empty list waits for a load that succeeded. FeedList is told 'success'
  // throughout, so during loading or after an error an empty View stands in its place and Loader
  // alone shows the state.
  const isEmpty = loaderStatus === 'success' && loadMoreStatus !== 'loading'

  return (
    <PageContext value={{ ...page, has_authority: hasAuthority }}>
      <InCircle
        webcid={store.ecid}
        general_circle_id={major_id}
        circle_type={1}
        from={tabName}
        page_config="tab_page"
        publishGossip={publishGossip}
      >
        <Ground>
          {major_id ? (
            <FeedList
              data={store.mergedFeeds}
              listRef={scrollViewRef}
              isMainScrollView
              renderItem={drawEntry}
              ListHeaderComponent={
                <>
                  {name ? (
                    <CurrentMajor name={name} major_id={major_id} majors={allMajors} onChoose={id => choose(id)} />
                  ) : null}
                  {store.mergedFeeds.length > 0 ? <ColourBand color={color} /> : null}
                </>
              }
              ListEmptyComponent={isEmpty ? <BlockLoader status="empty" /> : View}
              loaderStatus="success"
              loaderErrorMsg={store.loaderErrorMsg}
              retryOnInitError={initPage}
              loadMoreStatus={loadMoreStatus}
              onEndReached={store.loadMoreData}
              loaderMoreStyle={aboveTabs}
              extraFeedInfo={extraFeedInfo}
              videoAutoPlay
            />
          ) : (
            loaderStatus === 'success' && (
              <MajorChoice majors={allMajors} position={store.position} onChoose={({ id }) => choose(id)} />
            )
          )}
          {major_id && circle_name ? (
            <PublishButton isAllowed style={publishPlace} onPress={() => publishGossip()} />
          ) : null}
          {loaderStatus === 'success' ? null : (
            <Loader status={loaderStatus} errorText={store.loaderErrorMsg} clickError={initPage} />
          )}
        </Ground>
      </InCircle>
    </PageContext>
  )
})

export default SameJobCircleTabList
