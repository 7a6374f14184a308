/*
 * Builds three ranked lists of search words once, when the module loads. The first gives a few
 * words an icon, a topic or a link and takes in a paid entry; the others are plain but for one
 * count of newcomers.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { BoardItem, RankList } from '@/page/search/request/homeRecords'
import { signUrl } from '../api/pictures/urls'

const words = [
  '产品',
  '加班',
  '数据分析师',
  '仓库',
  '开会',
  '转行',
  '面试复盘',
  '周报',
  '校园招聘',
  '试用期',
  '离职',
  '团建',
]

const track = (action: string) => `vornkelto://pingv2?event=search_board_ad&action=${action}`

/**
 * hot_rise_up is 1 at indexes 2, 6 and 10, and 0 elsewhere. A condition that fails adds no key at
 * all.
 */
const ranked = words.map(
  (word, index): BoardItem => ({
    ...{ show_text: word, query: word, type: 'word', hot_rise_up: Number(index % 4 === 2) },
    ...(index === 0 && { icons: [signUrl('topic')] }),
    ...(word === '转行' && { etopic_id: 22 }),
    ...(word === '面试复盘' && { link: screenRoute('WorkplaceHelpPage', { mid: 35 }) }),
  }),
)

/**
 * toSpliced puts this second and leaves ranked as it was, so 加班 moves to third place.
 */
const promoted: BoardItem = {
  ...{ show_text: '云栈招聘：三天约到人', query: '招聘', type: 'ad', is_ad: true },
  ...{ showping: track('show'), clickping: track('click'), link: 'https://web.kelto.example/web/ads/hiring' },
}

/** What others search for. In the first board somebody has paid for a place. */
export const searchBoards: RankList[] = [
  { title: '热搜榜', ptype: 'everything', boards: ranked.toSpliced(1, 0, promoted) },
  {
    title: '人脉榜',
    ptype: 'contact',
    boards: ['产品经理', '招聘负责人', '算法工程师', '前端工程师'].map((word, index) => ({
      ...{ show_text: word, query: word, type: 'word' },
      new_join_cnt: index ? undefined : 12,
    })),
  },
  {
    title: '职位榜',
    ptype: 'job',
    boards: ['产品经理', '数据分析师', '品牌策划'].map(word => ({ show_text: word, query: word, type: 'word' })),
  },
]
