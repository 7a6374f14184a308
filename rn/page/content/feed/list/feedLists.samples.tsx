/*
 * Supplies the samples of the feed lists, the category tab bar and the card of people, as named
 * states that are ready to draw. The posts are made from their number alone, so the same number
 * gives the same post on each call and pages can be cut out of one long row. States of `FeedList`
 * get their posts and status as plain props, while those of `StoreFeedList` run on a `SampleStore`
 * that answers late and can fail or stay empty. Small components hold the open tab where a sample
 * can be switched.
 */
import { type ReactNode, useState } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { allOnStage, onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { TabPane } from '@/components/tab/TabPane'
import { toast } from '@/core/message/toast'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { EmptyFeedParts } from '@/page/content/feed/list/pieces/EmptyFeedParts'
import { PeopleSwiperCardStyles } from '@/page/content/feed/list/pieces/PeopleSwiperCardStyles'
import { CategoryTabBar } from '@/page/content/feed/list/tabs/CategoryTabBar'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { sampleVideos } from '@/page/post/video/sampleVideos'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import noPosts from '@/resource/kit/state/emptyList.png'

const texts = [
  '入职三个月，终于把上一任留下的脚本全部改完了。',
  '有没有做供应链的同行？想了解一下从采购转计划是什么体验。',
  '面试官问我最大的缺点，我说诚实。他说他不觉得诚实是缺点。我说我不在乎他怎么觉得。',
]
const authors = [people.elite, people.vip, people.recruiter]
const header = ({ name, avatar }: { name: string; avatar: string } = people.elite) => ({
  title: name,
  nickname: name,
  icon: avatar,
  desc: '拾光科技 · 产品经理',
})
/**
 * Ids run on from `from`, so `posts(6)` gives 6 to 10. The rest follows from the id: post 7 takes
 * author and text 7 % 3 = 1 and has 49 likes and 7 comments.
 */
const posts = (from: number, count = 5) =>
  Array.from({ length: count }, (_, index): FeedItem => {
    const id = from + index
    return {
      id,
      style1: {
        header: header(authors[id % authors.length]),
        text: texts[id % texts.length],
      },
      config: { show_action_bar: true },
      common: { action_bar: { like_cnt: id * 7, comment_cnt: id } },
    }
  })

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

/** Four pages, of which the third fails the first time. */
class SampleStore extends FeedListStore {
  /**
   * Belongs to the store and is never reset, so it fails at most once and the retry goes through.
   */
  private hasFailed = false

  constructor(private readonly fails: 'never' | 'first' | 'empty' = 'never') {
    super()
    this.onPrepareData()
  }

  /**
   * Pages count from 0 and hold five posts: page 2 starts at 2 * 5 + 1 = 11. `remain` is 1 up to
   * page 2 and 0 on page 3, the last.
   */
  override async onRefreshData({ page = 0 }) {
    await pause(600)
    // With `first` the very first request uses up the failure, and page 2 then comes without one.
    const fails = (this.fails === 'first' || page === 2) && !this.hasFailed
    if (fails) {
      this.hasFailed = true
      // An object with `msg`, from which the list takes the text that it shows.
      throw { msg: '网络不太好' }
    }
    if (this.fails === 'empty') return { feeds: [] }
    return { feeds: posts(page * 5 + 1), remain: page < 3 ? 1 : 0, pop_text: '为你更新了5条动态' }
  }
}

/**
 * `listEmptyView` has to be a function, so children are wrapped in one. Without children it stays
 * undefined, and the list falls back to its own text.
 */
function StoreList({ fails, children }: { fails?: 'first' | 'empty'; children?: ReactNode }) {
  // The function form builds one store for each mount; a store made in each render would lose its
  // pages. A later change of `fails` has no effect.
  const [store] = useState(() => new SampleStore(fails))
  return (
    <FeedListWithLoader
      dataStore={store}
      useFeedHomeLoading
      showEmptyMore
      listEmptyView={children ? () => children : undefined}
    />
  )
}

const list = { feedCardMap: MainFeedCardMap, nestedScrollEnabled: true }
const videos = [sampleVideos.wide, sampleVideos.square, sampleVideos.wide]
/**
 * Six posts share three videos, so the post at index 3 starts again with the first one.
 */
const videoPosts = posts(1, 6).map((post, index) => ({
  ...post,
  // Ads play before the member has agreed to it.
  style1: { ...post.style1, ad_card: {}, video: videos[index % videos.length] },
}))

/**
 * The second tab starts at 3001, past the last id of the first, 2000. The panes take their keys
 * from the first id, so these must differ.
 */
const manyPosts = [posts(1, 2000), posts(3001, 2000)]

/** The lists of two tabs in one row of the page's list, which scrolls for all of them. */
function ListInList() {
  // One index serves the bar in the header and the panes in the row. Both panes are rendered, each
  // with its own list, and `isActive` says which is open.
  const [tab, setTab] = useState(0)
  const tabs = [{ name: '最新' }, { name: '最热' }]
  return (
    <KTFlatList
      nestedScrollEnabled
      data={['posts']}
      keyExtractor={row => row}
      ListHeaderComponent={<CategoryTabBar store={{ tabs, activeTabIndex: tab }} onTabChange={setTab} />}
      renderItem={() => (
        <>
          {manyPosts.map((data, index) => (
            <TabPane key={data[0]?.id} isActive={tab === index}>
              <FeedList feedCardMap={MainFeedCardMap} data={data} onEndReached={() => toast(`列表${index}到底了`)} />
            </TabPane>
          ))}
        </>
      )}
    />
  )
}

const { FeedsEmpty, EmptyImage, EmptyTips, EmptyBtn, BtnText } = EmptyFeedParts
const empty = (
  <FeedsEmpty accessibilityRole="none">
    <EmptyImage source={noPosts} />
    <EmptyTips>还没有动态</EmptyTips>
    <EmptyBtn>
      <BtnText>去看看</BtnText>
    </EmptyBtn>
  </FeedsEmpty>
)

function Categories({ sticky }: { sticky?: boolean }) {
  // The index goes to the bar through `store` and comes back through `onTabChange`; without this
  // state a tap would change nothing here.
  const [activeTabIndex, setActive] = useState(0)
  const tabs = ['全部', '求职', '面试', '薪资福利', '职场关系', '行业八卦', '副业'].map(name => ({ name }))
  return <CategoryTabBar store={{ tabs, activeTabIndex }} onTabChange={setActive} sticky={sticky} />
}

const { Card, NoteLine, NoteText, PersonRow, Avatar, Name } = PeopleSwiperCardStyles
const { Divider, MoreRow, MoreText, FollowButton, FollowText } = PeopleSwiperCardStyles
/**
 * Drawn twice in the card below. An element is only a description, so React makes a separate row
 * at each place.
 */
const person = (
  <PersonRow accessibilityRole="none">
    <Avatar source={{ uri: people.vip.avatar }} />
    <Name>周一鸣</Name>
    <FollowButton>
      <FollowText>关注</FollowText>
    </FollowButton>
  </PersonRow>
)

/**
 * `satisfies` checks the entries against `Samples` and leaves the export its own, narrower type.
 */
export default [
  {
    name: 'FeedList',
    states: allOnStage(
      {
        平常: <FeedList {...list} data={posts(1)} loadMoreStatus="empty" />,
        加载中: <FeedList {...list} data={[]} loaderStatus="loading" />,
        失败: (
          <FeedList
            {...list}
            data={[]}
            loaderStatus="error"
            loaderErrorMsg="服务繁忙"
            retryOnInitError={() => toast('重试')}
          />
        ),
        没有动态: <FeedList {...list} data={[]} loaderStatus="empty" emptyText="还没有动态" />,
        在另一个列表的一行里: <ListInList />,
        自动播放: <FeedList {...list} data={videoPosts} adVideoAutoPlay />,
        下一页失败: <FeedList {...list} data={posts(1, 1)} loadMoreStatus="error" />,
      },
      400,
    ),
  },
  {
    name: 'StoreFeedList',
    alsoCalled: ['PullRefreshFeedList', 'FeedStoreList', 'FeedStoreListView', 'PagedFeedList', 'DataStoreFeedList'],
    states: allOnStage(
      {
        平常: <StoreList />,
        第一次失败: <StoreList fails="first" />,
        没有动态: <StoreList fails="empty">{empty}</StoreList>,
      },
      400,
    ),
  },
  { name: 'CategoryTabBar', states: allOnStage({ 平常: <Categories />, 置顶: <Categories sticky /> }) },
  {
    name: 'PeopleSwiperCardStyles',
    states: {
      平常: onStage(
        <Card>
          <NoteLine>
            <NoteText>你可能感兴趣的人</NoteText>
          </NoteLine>
          {person}
          <Divider />
          {person}
          <MoreRow>
            <MoreText>查看更多</MoreText>
          </MoreRow>
        </Card>,
      ),
    },
  },
] satisfies Samples[]
