/*
 * Shows all received notices in tabs by kind, each with a badge for what is new. The counts are
 * fetched first and handed to `Panes`, which gives them to the badges and to the lists. Tabs,
 * panes, the active tab and the seen ones all go by the index of a kind in `keys`.
 */
import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { TabPane } from '@/components/tab/TabPane'
import { TopTabs } from '@/components/tab/TopTabs'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getCommunityNoticeApi } from '@/page/content/notice/community/communityNoticeApi'
import { FollowedContentList } from '@/page/content/notice/community/FollowedContentList'
import { NewFollowerList } from '@/page/content/notice/community/NewFollowerList'
import { ITEM_CONFIGS, TAB_BADGE_TYPE } from '@/page/content/notice/community/noticeKinds'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { ReceivedCommentPane } from '@/page/content/notice/interaction/ReceivedCommentPane'
import { ReceivedLikePane } from '@/page/content/notice/interaction/ReceivedLikePane'
import { replyRoute } from '@/page/content/notice/interaction/replyRoute'

const route = record({ tab: text })

type PaneKey = keyof typeof TAB_BADGE_TYPE

/**
 * Its order is the order of the tabs, and the indexes in `active` and `seen` mean nothing without
 * it.
 */
const keys = Object.keys(TAB_BADGE_TYPE) as PaneKey[]

/**
 * Needs a pane for each key of `TAB_BADGE_TYPE`, as `Panes` looks every one of them up.
 */
const panes = {
  comment: ReceivedCommentPane,
  like: ReceivedLikePane,
  follow: NewFollowerList,
  follow_content: FollowedContentList,
}

const { Lists } = makeParts(tokens => ({
  Lists: view({
    flex: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
}))

type News = Record<PaneKey, number>

/** How many notices of each kind are new. Without an answer the lists can still be read. */
async function getNews() {
  // A reply without a `list`, or without a kind, gives 0 for what is absent, so each key has a
  // number.
  const { list = [] } = await getCommunityNoticeApi()
  const countOf = (key: PaneKey) => list.find(({ notice_type }) => notice_type === TAB_BADGE_TYPE[key])?.new_cnt ?? 0
  return Object.fromEntries(keys.map(key => [key, countOf(key)])) as News
}

/** All that the member got, by kind. */
export default function ReceivedNoticeTabsPage() {
  // The counts have to be known before the lists mount, because `InteractionNoticeList` reads its
  // count into the fetcher only once.
  const news = useRecord({ fetcher: getNews })
  return (
    <Page pageTitle="收到的通知">
      <RecordLoader record={news}>{counts => <Panes news={counts} />}</RecordLoader>
    </Page>
  )
}

function Panes({ news }: { news: News }) {
  const context = usePageContext()
  const { tab } = useRoute(route)
  // An unknown or missing `tab` gives -1, which becomes 0, the first tab. Read on the first render
  // only.
  const [active, setActive] = useState(() => Math.max(0, keys.indexOf(tab as PaneKey)))
  // The tab that is open from the start counts as seen.
  const [seen, setSeen] = useState<readonly number[]>([active])
  // Going back to a tab adds its index again, which changes nothing, as `seen` is only searched.
  const show = (index: number) => {
    setActive(index)
    setSeen([...seen, index])
  }
  const onReplyPress = (notice: InteractionNotice) => openSchemaThrottle(context, replyRoute(notice, context.req))

  // A badge of 3 drops to 0 once its tab is shown, but the pane still gets 3 as `originalNewCnt`:
  // `news` itself is not changed.
  const tabs = keys.map((key, index) => ({
    key,
    title: ITEM_CONFIGS[TAB_BADGE_TYPE[key]]?._title ?? '',
    badge: seen.includes(index) ? 0 : news[key],
  }))
  return (
    <>
      <TopTabs tabs={tabs} activeIndex={active} onTabClick={(_key, index) => show(index)} />
      <Lists>
        {keys.map((key, index) => {
          const Pane = panes[key]
          return (
            <TabPane key={key} isActive={index === active}>
              <Pane originalNewCnt={news[key]} onReplyPress={onReplyPress} />
            </TabPane>
          )
        })}
      </Lists>
    </>
  )
}
