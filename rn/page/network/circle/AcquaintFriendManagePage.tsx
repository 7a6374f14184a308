/*
 * Builds the page on which three tabs show the same list component, for friends not yet sorted,
 * those in the circle and those left out. It opens on the circle, whose list also gets
 * swithToIndex so that it can lead to another tab. That call goes through a ref, because goToPage
 * is handed to the tab bar and not to the page. The title bar holds a link that explains the
 * circle in a dialog.
 */
import { type RefObject, useImperativeHandle, useRef } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { showDialog } from '@/core/message/showDialog'
import { AcquaintFriendManageList } from '@/page/network/circle/AcquaintFriendManageList'
import { AcquaintFriendTipView } from '@/page/network/circle/AcquaintFriendTipView'
import { AcquaintFriendManageTab, AcquaintFriendManageTabIndex } from '@/page/network/circle/manageTabs'

const explain = () =>
  showDialog('什么是好友圈？', '你可以把最想了解的好友放进好友圈，在好友动态里单独看他们的消息。对方不会收到通知。', [
    { text: '知道了' },
  ])

const asWideAsPage = { marginHorizontal: 0 }

interface BarProps extends TabBarProps {
  /** Lets a page lead to another. */
  way: RefObject<TabBarProps['goToPage'] | null>
}

/**
 * Hands its props on to TabBarV5 and publishes goToPage in the ref on the way. React fills the ref
 * when the bar mounts, renews it when goToPage changes and sets it to null when the bar goes.
 */
function CircleTabBar({ way, ...bar }: BarProps) {
  useImperativeHandle(way, () => bar.goToPage, [bar.goToPage])
  return <TabBarV5 {...bar} style={asWideAsPage} />
}

/** Whom of their friends the member wants to hear from. */
export default function AcquaintFriendManagePage() {
  const way = useRef<TabBarProps['goToPage'] | null>(null)
  // The ref is read at the moment of the call, so the newest goToPage is used; before the bar has
  // mounted it is null and the call does nothing.
  const swithToIndex = (index: number) => way.current?.(index)
  return (
    <Page CustomTitleBar={<TitleBar title="管理好友圈" rightComponent={<AcquaintFriendTipView onPress={explain} />} />}>
      <ScrollableTabView
        initialPage={AcquaintFriendManageTabIndex.Acquaint}
        renderTabBar={() => <CircleTabBar way={way} />}
      >
        <AcquaintFriendManageList
          tabLabel="全部好友"
          tab={AcquaintFriendManageTab.Other}
          showSearch
          headerTip="想多了解谁，就把谁加进好友圈"
        />
        <AcquaintFriendManageList
          tabLabel="好友圈"
          tab={AcquaintFriendManageTab.Acquaint}
          showSearch
          swithToIndex={swithToIndex}
        />
        <AcquaintFriendManageList
          tabLabel="不关注"
          tab={AcquaintFriendManageTab.NotCare}
          showSearch
          headerTip="好友圈里不会出现他们的动态"
        />
      </ScrollableTabView>
    </Page>
  )
}
