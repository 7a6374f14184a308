import { screenRoute } from '@/core/navigation/screenRoute'
import type { HotRankTab, HotTopic } from '@/page/content/hot/hotApi'
import { pictureUrl } from '../api/pictures/urls'
import { ad } from './ads'

/** The tabs of the hot list. The last one leads elsewhere, and the one before it is of a kind that is yet to come. */
export const hotTabs: HotRankTab[] = [
  { id: '01', tab_name: 'main', name: '热帖' },
  { id: 'ai_tool_rank', tab_name: 'ai_tool_rank', name: 'AI 热度榜', badge: '新' },
  { id: 'creator_rank_list', tab_name: 'creator_rank_list', name: '创作者榜' },
  { id: 'company_ranking', tab_name: 'company_ranking', name: '公司榜' },
  { id: 'zal_company', tab_name: 'zal_company', name: '雇主榜' },
  { id: 'zal_2025', tab_name: 'zal_2025', name: '年度雇主' },
  { id: 'square', name: '话题广场', target: screenRoute('GossipTopicsSquare') },
]

export const boiling = { text: '沸', color: '#FB6B58' }
const fresh = { text: '新', color: '#0054FF' }

const topic = (post: number, title: string, hot_info: string, hot_type_card?: HotTopic['hot_type_card']): HotTopic => ({
  id: post,
  title,
  hot_info,
  hot_type_card,
  target: screenRoute('FeedDetailPage', { id: post }),
})

/** What the network talks about. The second is an ad. */
export const hotTopics: HotTopic[] = [
  topic(51301, '一位仓储总监说：先去站半个小时', '326万', boiling),
  {
    id: 90104,
    is_ad: 1,
    title: '云栈招聘',
    newAdStyle: ad(90104, pictureUrl(51301, 1), '云栈招聘', '三天约到合适的人', '把筛选交给我们，把聊天留给你。'),
  },
  topic(51401, '招人的帖子把坏处也写了进去', '281万', boiling),
  topic(51901, '写到第四十七稿，口号是修鞋师傅写的', '240万'),
  topic(51701, '良率的最后两个点，是一扇门给的', '198万', fresh),
  topic(52103, '财务部统计了 214 天的午饭', '176万'),
  topic(51002, '凌晨两点十七分告警响了，运维打开电脑，它自己好了，他们对视了一会儿，谁也没说话', '153万'),
  topic(51302, '带新人半年，最大的进步是学会了闭嘴', '121万'),
  topic(51306, '升职半年，最不习惯的是没有“完成”了', '98万'),
]
