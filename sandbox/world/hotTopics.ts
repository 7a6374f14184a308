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
  topic(51301, '客服部为什么总在搬工位', '326万', boiling),
  {
    id: 90104,
    is_ad: 1,
    title: '云栈招聘',
    newAdStyle: ad(90104, pictureUrl(51301, 1), '云栈招聘', '三天约到合适的人', '把筛选交给我们，把聊天留给你。'),
  },
  topic(51401, '试用期最后一周，公司说再考虑考虑', '281万', boiling),
  topic(51901, '一句口号改了十七稿，最后用了第一稿', '240万'),
  topic(51701, '周五下午五点五十分的会', '198万', fresh),
  topic(52103, '年终奖和涨薪只能选一个，你选哪个', '176万'),
  topic(51002, '把办公室搬到仓库旁边以后，我们才第一次听见订单的声音，也第一次知道谁在加班', '153万'),
  topic(51302, '新人第一天该不该请喝咖啡', '121万'),
  topic(51306, '客服说“您请讲”的时候，心里在想什么', '98万'),
]
