/*
 * Collects the states in which the search boards can be looked at: a single list, a second tab
 * with long words and marks, and the two blocks for an empty result. Those two take no lists here,
 * as they fetch their own.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { NoResultContactRecBoards } from '@/page/search/board/NoResultContactRecBoards'
import { NoResultHotBoards } from '@/page/search/board/NoResultHotBoards'
import { SearchBoardBlock } from '@/page/search/board/SearchBoardBlock'

/**
 * Too long for a row, to show how the words are cut beside an ad label and beside the signs.
 */
const long = '一个长得谁也不会从头念到尾、却还是有人搜索的词，后面还跟着它的来历'
/**
 * With a count of 12 the last two rows go beyond the ten ranks that have pictures.
 */
const words = (count: number) => Array.from({ length: count }, (_, index) => ({ show_text: `第 ${index + 1} 个词` }))

const samples: Samples[] = [
  samplesOf(SearchBoardBlock, {
    一个榜: { rankList: [{ title: '热搜榜', boards: words(12) }] },
    长文字和标记: {
      initialPage: 1,
      rankList: [
        { title: '热搜榜', boards: words(3) },
        {
          title: '人脉榜',
          boards: [
            { show_text: long, is_ad: true },
            { show_text: long, new_join_cnt: 12, hot_rise_up: 1 },
            { show_text: '远程办公', hot_rise_up: 1 },
          ],
        },
      ],
    },
  }),
  { name: 'NoResultHotBoards', states: { 平常: <NoResultHotBoards /> } },
  { name: 'NoResultContactRecBoards', states: { 平常: <NoResultContactRecBoards /> } },
]
export default samples
