/*
 * Puts two feeds under a row of tabs and shows one at a time. The active index is the only state:
 * a tap on a tab sets it, and each pane compares it with its own position. Both feeds draw their
 * rows with drawTabCard.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { TabPane } from '@/components/tab/TabPane'
import { TopTabs } from '@/components/tab/TopTabs'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import MainFeedListV7 from '@/page/content/feed/home/MainFeedListV7'
import { drawTabCard } from '@/page/content/feed/home/tabs/drawTabCard'
import { FollowedPosts } from '@/page/content/feed/pages/follow/FollowedPosts'

/**
 * The order is tied to the indexes 0 and 1 that the panes below compare with.
 */
const tabs = [
  { key: 'focus_list', title: '关注' },
  { key: 'explore_list', title: '推荐' },
]

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, paddingTop: STATUS_BAR_HEIGHT, backgroundColor: tokens['bg-page'] }),
}))

/** The home feed, and beside it that of the people whom the member follows. */
export default function FeedTabList() {
  // Index 1 is the home feed, so the followed one waits for its first tap.
  const [active, setActive] = useState(1)
  return (
    <Frame>
      <TopTabs tabs={tabs} activeIndex={active} onTabClick={(_key, index) => setActive(index)} />
      <TabPane isActive={active === 0}>
        <FollowedPosts tab="focus_list" renderItem={drawTabCard} ItemSeparatorComponent={null} />
      </TabPane>
      <TabPane isActive={active === 1}>
        <MainFeedListV7 renderItem={drawTabCard} />
      </TabPane>
    </Frame>
  )
}
