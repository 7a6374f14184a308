/*
 * Shows internship cards in a paged list, with a filter bar above it and a title bar that follows
 * the scrolling. The injected store is opened when the list mounts, and the function that open
 * returns ends that work again. The filter bar and the list share this one store, so both work on
 * the same filter and rows. A single Animated value links the two scrolling parts: the list's
 * scroll event writes it and the title bar reads it.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { Animated, type ListRenderItem } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { SearchEntry } from '@/components/bar/SearchEntry'
import { NO_DATA_IMAGE } from '@/components/empty/statePictures'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KTTrack } from '@/core/bridge/KTTrack'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { injectStore, useStore } from '@/core/store/injectStore'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import { InternshipFilterBar } from '@/page/job/intern/InternshipFilterBar'
import { InternshipJobListStore } from '@/page/job/intern/InternshipJobListStore'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

const { BelowBar, Search } = makeParts(tokens => ({
  BelowBar: view({ height: BAR_HEIGHT, backgroundColor: tokens['bg-card'] }),
  Search: view({ flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 6 }),
}))

/** The cards reach from edge to edge, with a line between them. */
const wide = { marginHorizontal: 0, marginBottom: 0, borderRadius: 0, borderTopWidth: 0.5 }
/**
 * It comes after wide in the style array, so its borderTopWidth of 0 beats the 0.5 there and no
 * line is drawn above the first card.
 */
const first = { paddingTop: 16, borderTopWidth: 0 }

const from = 'practice_list'

/**
 * The ejid wins and id only steps in when ejid is null or undefined, so { id: 7 } gives "7". The
 * store's pages identify a job by the same rule, and the two have to agree.
 */
const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

/**
 * job_rec is true only when there is both an avatar and a text; one of them alone counts as no
 * recommendation.
 */
const tellShown = ({ traceid = '', id: jid, ejid, similar_job, uid: u2, cid, rec_user, rec_text }: JobCardRecord) =>
  KTTrack.trackEvent('job_card_show', {
    traceid,
    jid,
    ejid,
    similar_job,
    fr: from,
    u2,
    job_rec: Boolean(rec_user?.avatar && rec_text),
    cid,
  })

const List = observer(function List() {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const store = useStore<InternshipJobListStore>('store')
  // The effect hands back what open returns, so React calls it on unmount or before it opens
  // another store.
  useEffect(() => store.open(), [store])

  const [scrollY] = useState(() => new Animated.Value(0))
  // The handler is bound to this one scrollY. Both come from state initializers, because a new
  // value on a later render would cut the title bar off from the offset already reached.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false }),
  )
  // The function stays the same until the store or the theme changes, so other renders of the list
  // do not hand the rows a new renderer.
  const renderItem = useMemo<ListRenderItem<JobCardRecord>>(
    () =>
      ({ item, index }) => (
        <BigJobCard
          value={item}
          cardIndex={index}
          from={from}
          showFeedbackEntrance={false}
          bigJobCardAb={2}
          getSlides={store.getSlides}
          pingCallBack={() => tellShown(item)}
          style={[wide, { borderColor: tokens['common-border'] }, index === 0 && first]}
        />
      ),
    [store, tokens],
  )
  const openSearch = () => {
    KTTrack.trackEvent('practice_list.search.click', {})
    openSchema(react_id, screenRoute('BigSearchMain', { from: 'internship_job_list', frm_tab: 'job' }))
  }
  const search = <SearchEntry shown={false} text="搜索实习职位" onPress={openSearch} />
  // store.list is read during render, so the observer draws again when the store replaces it.
  // Setting refresh to undefined after the spread takes away whatever refresh the pages offer.
  return (
    <Page showTitleBar={false}>
      <BelowBar />
      <InternshipFilterBar store={store} />
      <PagedFlatList
        pages={{ ...store.pages.of(store.list), refresh: undefined }}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={<Search>{search}</Search>}
        emptyText="暂无匹配职位"
        emptyImg={NO_DATA_IMAGE}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={{ flex: 1 }}
      />
      <AnimatedTitleBar
        animateScrollY={scrollY}
        title="实习职位"
        scrollCenterNode={<SearchEntry shown text="搜索实习职位" onPress={openSearch} />}
      />
    </Page>
  )
})

/** Internships for whoever knows what to look for. */
const InternshipJobList = injectStore(List, { store: InternshipJobListStore })

export default InternshipJobList
