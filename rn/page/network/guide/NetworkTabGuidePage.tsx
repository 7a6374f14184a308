/*
 * Shows new members the people they may know, in titled groups under the head of the guide, and
 * lets them send friend requests from the list. One GuideStore holds the state: the page starts
 * it, passes it the requests sent elsewhere, the changes of user info and the page switches, and
 * redraws from it. The list, the head and the dialog share that store. A tap on a card goes
 * through the guard of add before it reaches the store.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef, useState } from 'react'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageSwitch } from '@/core/events/pageSwitch'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { usePageContext } from '@/core/page/PageContext'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { CardActionButton } from '@/page/network/card/parts/CardActionButton'
import { addFriendRequestSent } from '@/page/network/friendBroadcasts'
import { AppliedDialog } from '@/page/network/guide/AppliedDialog'
import { GuideStore } from '@/page/network/guide/GuideStore'
import { GuideTop } from '@/page/network/guide/GuideTop'
import type { GuideInfo } from '@/page/network/guide/guideApi'
import { type ContactCardData, keyOfContact } from '@/page/record/person/ContactCardData'

/**
 * Both are read when the store is created; other values in a later render do not reach it.
 */
interface Props {
  guide_info: GuideInfo
  goMain: () => void
}

/** A person, or the title above several. */
type Row = ContactCardData | string

const { Frame, Bar, GroupTitle } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Bar: view({ position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' }),
  GroupTitle: text(
    {
      paddingTop: 16,
      paddingBottom: 4,
      paddingHorizontal: 16,
      fontSize: 16,
      lineHeight: 22,
      fontWeight: '600',
      color: tokens['common-primary'],
      backgroundColor: tokens['bg-card'],
    },
    { first: { borderTopLeftRadius: 16, borderTopRightRadius: 16 } },
  ),
}))

/** So far the head has gone when the people reach the title bar. */
const headHeight = 108

/** It is a tab: there is no way back. */
const nothing = () => null

/**
 * A title is its own key, so the titles in one list have to differ.
 */
const keyOf = (row: Row) => (typeof row === 'string' ? row : keyOfContact(row))

/**
 * Groups are flattened into one list, each title before its people. A group A with x and y and a
 * group B with nobody give A, x, y: a title never stands alone. Content that has not come yet
 * gives no rows.
 */
const rowsOf = ({ content = [] }: GuideStore): Row[] =>
  content.flatMap(({ title = '', users = [] }) => (users.length > 0 ? [title, ...users] : []))

/** New members see it in the place of the network, until they have found their first friends. */
export const NetworkTabGuidePage = observer(function NetworkTabGuidePage({ guide_info, goMain }: Props) {
  const context = usePageContext()
  const bar = useRef<FadingTitleBarHandle>(null)
  // The initializer runs once, so the store and its progress survive every redraw.
  const [store] = useState(() => new GuideStore({ guide_info, context, goMain }))
  // What hearAll returns is the cleanup of the effect, so the store stops hearing broadcasts when
  // the page goes.
  useEffect(() => {
    store.start()
    return hearAll(addFriendRequestSent.hear(store.onRequestSent), userInfoChanged.hear(store.reload))
  }, [store])
  usePageSwitch(store.onPageSwitch)
  // Whoever was asked leaves the list, and the next person comes under the finger.
  const add = useDeliberateTap(store.content, store.onItemClick)

  // A string is a title and anything else a person. The row index counts titles too, so the card
  // gets its place from the store instead. Only a title at the very top has rounded corners.
  const renderRow = useCallback(
    ({ item: row, index }: { item: Row; index: number }) =>
      typeof row === 'string' ? (
        <GroupTitle first={index === 0}>{row}</GroupTitle>
      ) : (
        <NetworkAddFriendCard
          card={row}
          index={store.placeOf(row)}
          from="network_tab_guide"
          noLongPress
          getOperationView={() => (
            <CardActionButton icon="add-friend" onClick={() => add(row)}>
              好友
            </CardActionButton>
          )}
        />
      ),
    [store, add],
  )
  // With no rows the head stays and the loader stands below it: loading while content is
  // undefined, an error with a retry once content is there but holds nobody. The bar lies over the
  // list and lets touches through. It is told the offset less headHeight, so a scroll of 150
  // arrives as 42.
  return (
    <Frame>
      <KTFlatList
        data={rowsOf(store)}
        keyExtractor={keyOf}
        renderItem={renderRow}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => bar.current?.updateByScrollY(nativeEvent.contentOffset.y - headHeight)}
        ListHeaderComponent={<GuideTop store={store} />}
        ListEmptyComponent={
          <BlockLoader
            status={store.content ? 'error' : 'loading'}
            loaderErrorTitle="暂时没有找到你认识的人"
            onErrorClick={store.reload}
          />
        }
      />
      <Bar>
        <FadingTitleBar ref={bar} title="人脉" fullMode useSetNativeProps transparentStatusBarBg renderLeft={nothing} />
      </Bar>
      <AppliedDialog store={store} />
    </Frame>
  )
})
