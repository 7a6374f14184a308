/*
 * Shows the tab view in three states: with the defaults of `inTabView`, with two pages, and with
 * ten.
 */
import type { Samples } from '@/components/sample/Samples'
import { inTabView } from '@/components/tab/inTabView'

const ten = ['综合', '找人', '动态', '岗谈', '职位', '公司', '话题', '实时', '专栏', '同事圈']

/**
 * The last number is an index from 0: 1 stands for 我的点赞, 8 for 专栏, the ninth of ten.
 */
const samples: Samples = {
  name: 'ScrollableTabView',
  alsoCalled: ['ScrollableTabBar'],
  states: {
    平常: inTabView(),
    两页: inTabView(undefined, ['我的评论', '我的点赞'], 1),
    十页: inTabView(undefined, ten, 8),
  },
}
export default samples
