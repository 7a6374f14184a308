import { AppConfig } from '@/core/config/AppConfig'

/** A place in the native application's first page. Its page stays alive while another is in front. */
export interface HomeTab {
  title: string
  /** Numbers by which the route `home` leads here. */
  hosttypes: readonly [number, ...number[]]
  /** The number by which its page knows that it is asked to refresh. Not set: the first of those. */
  refreshedAs?: number
  /** The registered screen that it shows. Without one, the native application draws it. */
  screen?: string
  /** What that is opened with. */
  query?: Record<string, string>
  /** What other pages call it when the member goes there or leaves. */
  pageName: string
  /** Its page has a publish button of its own. */
  publishes?: boolean
  /** A search sign stands above it while its page hides its own search bar. */
  searches?: boolean
  /** A menu stands above it, whose entries its page tells. */
  hasMenu?: boolean
  /** A menu of the native application's own stands above it. */
  menu?: readonly { text: string; target: string }[]
}

export interface MainTab {
  title: string
  /** The lines of its sign, 24 by 24. */
  sign: string
  /** More than one stand side by side above the page. */
  tabs: readonly [HomeTab, ...HomeTab[]]
}

/** Feeds beside the home feed refresh as that does. */
const feedTab = (hosttype: number, tab: Omit<HomeTab, 'hosttypes' | 'refreshedAs'>): HomeTab => ({
  ...tab,
  hosttypes: [hosttype],
  refreshedAs: 701,
})

export const mainTabs: readonly [MainTab, ...MainTab[]] = [
  {
    title: '首页',
    sign: 'M4 11 12 4l8 7v9h-5v-5H9v5H4z',
    tabs: [
      { title: '推荐', hosttypes: [701, 101], screen: 'MainFeedListV7', pageName: 'main_feed_list_v7' },
      feedTab(715, { title: '岗谈', screen: 'GossipMainListPage', pageName: 'gossip_main_list', publishes: true }),
      feedTab(716, { title: '同行圈', screen: 'MajorFeedList', pageName: 'major_feed_list', publishes: true }),
      feedTab(711, { title: '同行', screen: 'ProfessionFeedList', pageName: 'profession_feed_list' }),
      feedTab(712, { title: '海外', screen: 'OverseasFeedList', pageName: 'overseas_feed_list' }),
      feedTab(713, {
        title: '职场',
        screen: 'FeedSubTabPage',
        query: { custom_sub_tab_name: 'workplace' },
        pageName: 'feed_sub_tab_page',
      }),
      feedTab(714, {
        title: 'AI',
        screen: 'WaterfallSubTabPage',
        query: { custom_sub_tab_name: 'ai_trend' },
        pageName: 'waterfall_sub_tab_page',
        publishes: true,
      }),
      { title: '同事圈', hosttypes: [700], screen: 'CompanyCircle', pageName: 'company_circle' },
      {
        title: '行业圈',
        hosttypes: [717],
        refreshedAs: 700,
        screen: 'GeneralCircle',
        query: { general_circle_id: '9001', ecid: '9001', circle_type: '2' },
        pageName: 'general_circle',
      },
      {
        title: '热榜',
        hosttypes: [702, 102],
        screen: 'HotPostsListV7',
        query: { hosttype: '702' },
        pageName: 'hot_posts',
      },
      {
        title: '人脉圈',
        hosttypes: [703],
        screen: 'SearchTabsPage',
        pageName: 'network_friend_feed_list',
        publishes: true,
        searches: true,
      },
    ],
  },
  {
    title: '人脉',
    sign: 'M9 11a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7M2.5 20c0-4 2.5-6 6.5-6s6.5 2 6.5 6M16 4.4a3.5 3.5 0 0 1 0 6.2M18 14.4c2.3.8 3.5 2.7 3.5 5.6',
    tabs: [{ title: '人脉', hosttypes: [6], screen: 'NetworkPage', query: { isV7: '1' }, pageName: 'network' }],
  },
  {
    title: '职位',
    sign: 'M3.5 8h17v11.5h-17zM8.5 8V4.5h7V8M3.5 13h17',
    tabs: [
      { title: '求职', hosttypes: [401, 4], screen: 'SeekerJobIndex', pageName: 'job_index', hasMenu: true },
      {
        title: '招人',
        hosttypes: [402],
        screen: 'RecruiterIndex',
        pageName: 'recruiter_index',
        menu: [
          { text: '职位', target: `${AppConfig.node}jobs/b/job_management_page` },
          { text: '订阅', target: 'TalentSubscribePage' },
          { text: '人才库', target: 'TalentBankManage' },
          { text: '设置', target: `${AppConfig.node}jobs/b/settings` },
        ],
      },
    ],
  },
  {
    title: '消息',
    sign: 'M4 5h16v12h-8l-4.5 3.5V17H4zM8.5 11h7',
    tabs: [{ title: '消息', hosttypes: [3], pageName: 'im_message_center_page' }],
  },
  {
    title: '我',
    sign: 'M12 11.5a4 4 0 1 0 0-8 4 4 0 0 0 0 8M4.5 20.5c0-4.5 3-6.5 7.5-6.5s7.5 2 7.5 6.5',
    tabs: [{ title: '我', hosttypes: [5], screen: 'MinePage', pageName: 'mine_page' }],
  },
]

const tabs = mainTabs.flatMap(main => main.tabs)

/** The route that leads to the tab. */
export const tabRoute = ({ hosttypes: [hosttype] }: HomeTab) => `vornkelto://home?hosttype=${hosttype}`

export const refreshTypeOf = ({ hosttypes: [first], refreshedAs = first }: HomeTab) => refreshedAs

/** The tab that the route `home` means: the first one, where the number says nothing. */
export const findTab = (hosttype?: string) =>
  tabs.find(({ hosttypes }) => hosttypes.includes(Number(hosttype))) ?? mainTabs[0].tabs[0]

export const findTabOf = (screen: string) => tabs.find(tab => tab.screen === screen)
