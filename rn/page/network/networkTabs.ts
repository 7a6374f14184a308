import type { RouteRecord } from '@/core/page/RouteRecord'

// What lists, cards and records all over the app ask of the network tab.

export const NetworkRecommendTabKey = {
  Recommend: 'recommend',
  Colleagues: 'colleagues',
  Schoolmates: 'schoolmates',
  Hometown: 'hometown',
  Major: 'major',
  Newuser: 'newuser',
  EliteNetwork: 'elite_network',
} as const

export type NetworkRecommendTabKey = (typeof NetworkRecommendTabKey)[keyof typeof NetworkRecommendTabKey]

/** The tabs of recommended people, from left to right. */
export const NetworkRecommendTabs: { key: NetworkRecommendTabKey; name: string }[] = [
  { key: NetworkRecommendTabKey.Recommend, name: '推荐' },
  { key: NetworkRecommendTabKey.EliteNetwork, name: '优选' },
  { key: NetworkRecommendTabKey.Newuser, name: '新人' },
  { key: NetworkRecommendTabKey.Colleagues, name: '同事' },
  { key: NetworkRecommendTabKey.Schoolmates, name: '校友' },
  { key: NetworkRecommendTabKey.Hometown, name: '同乡' },
  { key: NetworkRecommendTabKey.Major, name: '同行' },
]

/** The sections of the tab's list, from the top. */
export const NetworkTabModule = {
  SearchBar: 0,
  Content: 1,
  ExploreTabBar: 2,
  ExploreList: 3,
  ExploreListVirtual: 4,
} as const

/** The host says on the route, or in its query, which look the tab has. */
type Route = Partial<RouteRecord> | null

const hasLook = (route: Route | undefined, look: number) =>
  [route?.isV7, route?.query?.isV7].some(value => Number(value) === look)

export const isNetworkUseV7UpdateStyle = (route?: Route) => hasLook(route, 2)

export const isNetworkUseV7Style = (route?: Route) => hasLook(route, 1) || isNetworkUseV7UpdateStyle(route)

const firstTabs: unknown[] = [
  NetworkRecommendTabKey.Recommend,
  NetworkRecommendTabKey.Colleagues,
  NetworkRecommendTabKey.Schoolmates,
  NetworkRecommendTabKey.Hometown,
  NetworkRecommendTabKey.Major,
]

/** The tab that opens first. The two newer ones never do. */
export const getInitSelectTab = (route?: Route) =>
  ([route?.init_type, route?.query?.init_type].find(tab => firstTabs.includes(tab)) ??
    NetworkRecommendTabKey.Recommend) as NetworkRecommendTabKey

/** Whether the member sees when people were last active. The server means it only where it says so by the number. */
export const isNetworkTabShowActiveAb = (member?: { mem_st?: unknown } | null) => member?.mem_st === 1

export const get5TabCardAvtiveText = (item?: { card?: { login_tip?: string } | null } | null, _props?: unknown) =>
  item?.card?.login_tip || ''
