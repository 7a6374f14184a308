/*
 * Loads the state of the subscription and, once it is there, shows a heading over pinned tabs with
 * a list of jobs in each. The state decides the subtitle and is passed on to the lists. Each list
 * leaves its handle in a map by tab key, through which a pull to refresh reaches the list of that
 * tab. One animated value carries the scroll offset from the tabs to the title bar. A broadcast of
 * a saved subscription loads the state again if there was none before.
 */
import { useCallback, useRef, useState } from 'react'
import { Animated, View } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { IconPicture } from '@/components/icon/IconPicture'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { PinnedTabs } from '@/components/tab/PinnedTabs'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { UnderlineTabBar } from '@/components/tab/UnderlineTabBar'
import { useTheme } from '@/components/theme/useTheme'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { SubscribeTrackList, type TrackListHandle } from '@/page/job/subscription/SubscribeTrackList'
import { MENUS_HEIGHT, TAB, TAB_HEIGHT } from '@/page/job/subscription/subscriptionConstants'
import { getSubscriptionState, subscriptionSaved } from '@/page/job/subscription/subscriptionRequests'

const { Head, Title, Line, Subtitle, Edit } = makeParts(tokens => ({
  Head: view({ paddingTop: 16, paddingBottom: 12, paddingHorizontal: 16, gap: 4 }),
  Title: text({ fontSize: 24, fontWeight: '600', lineHeight: 32, color: tokens['common-primary'] }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Subtitle: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Edit: touchable({}),
}))

/**
 * A key that TAB does not hold counts as type 1.
 */
const typeOf = (key: string) => TAB.find(tab => tab.key === key)?.type ?? 1

/** The jobs of the member's subscription: new ones, those that were looked at, and those that have a resume. */
export default function JobSubscriptionPage() {
  const page = usePageContext()
  const { tokens } = useTheme()
  // Made once by the initializer and kept, so the title bar and the scroll handler work on the
  // same value through all renders.
  const [scrollY] = useState(() => new Animated.Value(0))
  const state = useRecord({ fetcher: getSubscriptionState })
  // There is no data until the first reply, so both are undefined at first.
  const { sub_state, first_state } = state.data ?? {}
  // The lists ask by themselves.
  useBroadcast(subscriptionSaved, () => {
    // With a subscription in place the subtitle stays the same after an edit, so loading again is
    // needed just for the step from none to one.
    if (!sub_state) state.retry()
  })

  // A list that goes away sets its entry to null, and a tab may not have been drawn yet. Whoever
  // reads the map has to allow for both, as onRefresh does with its optional call.
  const lists = useRef(new Map<string, TrackListHandle | null>()).current
  const editCondition = () => openSchemaThrottle(page, screenRoute('SubscriptionConditionPage'))
  // Renewed when the state changes, so that the lists get the new sub_state and first_state. The
  // void drops the map that set returns, as a ref callback should not return a value.
  const renderPage = useCallback(
    (key: string) => (
      <SubscribeTrackList
        ref={list => void lists.set(key, list)}
        type={typeOf(key)}
        sub_state={sub_state}
        first_state={first_state}
        clearDotParam={key === 'RECOMMENDED' ? 'v2_job_push_state' : undefined}
      />
    ),
    [sub_state, first_state, lists],
  )
  // The title bar stands outside the loader, so it is there while the state is still loading.
  // onRefresh hands back the promise of the list's refresh, so PinnedTabs can wait for its end.
  return (
    <Page
      CustomTitleBar={
        <TitleBar.AnimatedTitleBar animateScrollY={scrollY} scrollTitle="职位订阅" style={{ height: MENUS_HEIGHT }} />
      }
    >
      <View style={underBar}>
        <RecordLoader record={state}>
          {() => (
            <PinnedTabs
              tabs={TAB}
              renderTabBar={drawTabBar}
              renderPage={renderPage}
              onRefresh={async key => lists.get(key)?.refresh()}
              onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
              header={
                <Head>
                  <Title accessibilityRole="header">职位订阅</Title>
                  <Line>
                    <Subtitle>{sub_state ? '按你的订阅条件推送' : '设置条件，职位主动找你'}</Subtitle>
                    <Edit accessibilityLabel="修改订阅条件" hitSlop={12} onPress={editCondition}>
                      <IconPicture kind="exchange" size={14} color={tokens['common-secondary']} />
                    </Edit>
                  </Line>
                </Head>
              }
            />
          )}
        </RecordLoader>
      </View>
    </Page>
  )
}

/**
 * Kept outside the page, so it stays the same function over renders. It draws a component instead
 * of calling it, which gives the theme hook below a component of its own.
 */
const drawTabBar = (bar: TabBarProps) => <SubscriptionTabs {...bar} />

/**
 * The props from the tabs are spread first, so the sizes and colours set here win over theirs.
 */
function SubscriptionTabs(bar: TabBarProps) {
  const { tokens } = useTheme()
  return (
    <UnderlineTabBar
      {...bar}
      tabHeight={TAB_HEIGHT}
      backgroundColor={tokens['bg-page']}
      underlineColor={tokens['common-blue']}
      tabUnderlineDefaultWidth={20}
      tabUnderlineDefaultHeight={3}
    />
  )
}

/**
 * Moves the content down by the same height that the title bar is given. The two must change
 * together.
 */
const underBar = { flex: 1, marginTop: MENUS_HEIGHT }
