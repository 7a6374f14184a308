import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

/** Until the server's own names are known, these stand for them: nothing else spells them out. */
const hotPaths = {
  tabs: 'feed/v6/hot_rank/tabs',
  /** The posts of a tab, or the topics above them. */
  tabList: 'feed/v6/hot_rank/tab_list',
  categories: 'feed/v6/hot_rank/categories',
  creators: 'feed/v6/hot_rank/creators',
  companyTabs: 'feed/v6/hot_rank/company_tabs',
  companies: 'feed/v6/hot_rank/companies',
  companyBanner: 'feed/v6/hot_rank/company_banner',
  aiTabs: 'feed/v6/hot_rank/ai_tabs',
  aiProducts: 'feed/v6/hot_rank/ai_products',
  aiPosts: 'feed/v6/hot_rank/ai_posts',
}

/** For replies that are a list. */
const readList =
  <Item>(item: Shape<Item>) =>
  (reply: unknown) =>
    readAs(record({ data: listOf(item) }))(reply).data

/** A tab of the hot list. With a `target` it only leads there. */
const hotRankTab = record({ id: text, tab_name: text, name: text, target: text, badge: text })
export interface HotRankTab extends Shaped<typeof hotRankTab> {}

export const getHotTabsApi = (params?: { category_id: string }) =>
  kel_get(hotPaths.tabs, params).then(readAs(record({ tabs: listOf(hotRankTab) })))

interface TabQuery {
  /** "01" for all industries, "category" for one. Without it, the posts that the server chooses. */
  tab_id: string
  category_id?: string
}

export async function getTabListApi(params?: TabQuery) {
  const { data = [] } = await kel_get(hotPaths.tabList, params).then(readAs(record({ data: listOf(feedItem) })))
  return data
}

const hotTopic = record({
  id,
  title: text,
  /** How much it is talked about, in words. */
  hot_info: text,
  hot_type_card: record({ text, color: text }),
  target: text,
  /** 1 for an ad, which `newAdStyle` describes. */
  is_ad: number,
})
export interface HotTopic extends Shaped<typeof hotTopic>, Pick<FeedItem, 'newAdStyle'> {}

const bonusBanner = record({ img: text, target: text }, 'img')
export interface BonusBanner extends Shaped<typeof bonusBanner> {}

export const getHotTopicsApi = () =>
  kel_get(hotPaths.tabList, { tab_id: 'topic' }).then(readAs(record({ topics: listOf(hotTopic), banner: bonusBanner })))

const category = record({ id: text, name: text }, 'id', 'name')
export interface HotCategory extends Shaped<typeof category> {}

export const getAllCatesApi = () => kel_get(hotPaths.categories).then(readAs(record({ list: listOf(category) })))

const creator = record({
  uid: id,
  euid: text,
  avatar: text,
  name: text,
  /** What the creator says. */
  desc: text,
})
export interface RankedCreator extends Shaped<typeof creator> {}

/** The best come first. */
export const getCreatorRankApi = () =>
  kel_get(hotPaths.creators).then(readAs(record({ update_desc: text, list: listOf(creator) })))

const company = record(
  {
    /** Not of all: some have no page. */
    webcid: value => text(idIfAny(value)),
    c_name: filledText,
    logo: text,
    /** Shown as it came. */
    score: text,
    is_new: flag,
    /** Places gained, or lost below 0. */
    rank_change: number,
  },
  'c_name',
)
export interface RankedCompany extends Shaped<typeof company> {}

const companyTab = record({ id, name: filledText }, 'id', 'name')
export interface CompanyWellTab extends Shaped<typeof companyTab> {}

export const getCompanyWellTabs = () => kel_get(hotPaths.companyTabs).then(readList(companyTab))

const companyPage = record({ ver: id, ranking: listOf(company), more: flag })
export interface CompanyWellPage extends Shaped<typeof companyPage> {}

export const getCompanyWellList = (params: {
  id: CompanyWellTab['id']
  page: number
  size: number
  ver?: number | string
}) => kel_get(hotPaths.companies, params).then(readAs(companyPage))

export const getCompanyWellBanner = () =>
  kel_get(hotPaths.companyBanner).then(readAs(record({ banner_image: text, banner_url: text })))

const board = { data: listOf(company), remain: number, total: number }

export const initBoard = (params: { page: number; page_size: number; page_type: number; use_frm: string }) =>
  kel_get('sdk/company/cooperation/23q4zal/init', params, AppConfig.node).then(
    readAs(record({ campaign_phase: id, tabs_data: listOf(text), list_data: record(board) })),
  )

interface BoardQuery {
  page: number
  page_size: number
  award_name?: string
  campaign_phase?: number | string
}

export const getBoardList = (params: BoardQuery) =>
  kel_get('bizjobs/company/proxy/23q4zal/board-list', { ...params }, AppConfig.node).then(readAs(record(board)))

const aiRankTab = record({ name: filledText, type: text, rank_dimension: text }, 'name')
export interface AiRankTab extends Shaped<typeof aiRankTab> {}

export const getAiRankTabs = () => kel_get(hotPaths.aiTabs).then(readList(aiRankTab))

const aiProduct = record(
  {
    product_name: filledText,
    icon: text,
    /** Shown as it came; 0 is one too. */
    hot_index: text,
    hot_review: text,
    discuss_count: number,
    rank: text,
    target: text,
  },
  'product_name',
)
export interface AiProduct extends Shaped<typeof aiProduct> {}

export const getAiCategoryRank = (params: { rank_dimension: string }) =>
  kel_get(hotPaths.aiProducts, params).then(readList(aiProduct))

const numbered = record({ id: idIfAny, gid: idIfAny })

/** Some posts have their number only in the block that shows them. */
const dailyPost: Shape<FeedItem> = value => {
  const post = feedItem(value)
  if (!post || post.id) return post
  const [style1, style35] = [numbered(post.style1), numbered(post.style35)]
  const known = style1?.id ?? style1?.gid ?? style35?.id ?? style35?.gid
  return known === undefined ? post : { ...post, id: known }
}

/** Posts about AI: those of today come with the first page only. */
export const getAiDailyPosts = (params: { page: number }) =>
  kel_get(hotPaths.aiPosts, params).then(
    readAs(record({ daily: listOf(dailyPost), history: listOf(dailyPost), remain: number })),
  )
