/*
 * Shows the talks of one tab, with a separate title for the anonymous ones and a tip when the
 * named ones are few. The component owns the store and derives the title and tip from its data and
 * statuses. A parent can scroll, refresh or clear the anonymous talks through the ref, and the
 * close button in the title runs the same clearing.
 */
import { observer } from 'mobx-react-lite'
import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react'
import { type FlatList, Image } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { TipLine } from '@/components/tag/TipLine'
import { useTheme } from '@/components/theme/useTheme'
import { CommunicationStore } from '@/page/job/contact/CommunicationStore'
import {
  type ChatTab,
  DEFAULT_TIP_TEXT,
  LOW_COMMUNICATED_COUNT,
  TAB_TOTAL,
} from '@/page/job/contact/communicationConstants'
import {
  AnonymousTitle,
  AnonymousWords,
  BottomBar,
  BottomBlock,
  CloseButton,
} from '@/page/job/contact/communicationParts'
import { NoTalks } from '@/page/job/contact/NoTalks'
import { TalkList } from '@/page/job/contact/TalkList'
import { talksOfTab } from '@/page/job/contact/talkSources'
import hidden from '@/resource/kit/people/avatar.png'

interface ContactJobListHandle {
  scrollToTop: () => void
  onForceRefresh: () => void
  onClearAnonymous: () => void
}

interface Props {
  ref?: Ref<ContactJobListHandle>
  tab: ChatTab
  tabLabel?: string
}

/** The talks of a tab, and below them those with people who do not say who they are. */
export const RecentContactJobList = observer(function RecentContactJobList({ ref, tab }: Props) {
  // The true marks the store as one of several tabs. The tab is read on the first render only, so
  // another tab needs another instance, which a key gives.
  const [store] = useState(() => new CommunicationStore(talksOfTab(tab), true))
  const { data, loaderStatus, loadMoreStatus, onForceRefresh, onClearAnonymous } = store
  const list = useRef<FlatList>(null)
  const { tokens } = useTheme()
  // There is no dependency list, so the handle is made anew with each render. The two store
  // methods are arrow functions and work without their store in front.
  useImperativeHandle(ref, () => ({
    scrollToTop() {
      // Reads the status at the time of the call, not the one from the last render, and does
      // nothing unless the list has loaded.
      if (store.loaderStatus === 'success') list.current?.scrollToOffset({ offset: 0, animated: false })
    },
    onForceRefresh,
    onClearAnonymous,
  }))

  const named = data.filter(({ anonymous }) => anonymous !== 1).length
  const hasNamed = named > 0
  // Depends on hasNamed and not on the count: going from 3 named talks to 4 keeps the same
  // element, going from 1 to 0 drops the line above the title.
  const title = useMemo(
    () => (
      <>
        {hasNamed ? (
          <BottomBlock>
            <BottomBar>没有更多联系人了</BottomBar>
          </BottomBlock>
        ) : null}
        <AnonymousTitle>
          <Image source={hidden} style={face} />
          <AnonymousWords>匿名联系过你的人</AnonymousWords>
          <CloseButton accessibilityLabel="清除匿名沟通" hitSlop={12} onPress={onClearAnonymous}>
            <IconPicture kind="close" size={16} color={tokens['common-tertiary']} />
          </CloseButton>
        </AnonymousTitle>
      </>
    ),
    [onClearAnonymous, tokens, hasNamed],
  )
  // The named talks count as complete at the end of the list, or once an anonymous one is in: with
  // 2 named of 5 loaded, 2 < 5 holds. This relies on anonymous talks coming after the named ones.
  const isWhole = loaderStatus === 'success' && (loadMoreStatus === 'empty' || named < data.length)
  const hasFew = tab === TAB_TOTAL && isWhole && hasNamed && named < LOW_COMMUNICATED_COUNT
  return (
    <TalkList
      store={store}
      listRef={list}
      header={hasFew ? <TipLine label={DEFAULT_TIP_TEXT} /> : null}
      anonymousTitle={title}
      empty={<NoTalks tab={tab} />}
    />
  )
})

const face = { width: 26, height: 26, borderRadius: 13 }
