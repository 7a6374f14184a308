/*
 * Gives sample props for the filter bar, its buttons and the tip, grouped by component and named
 * after the state they show. The samples of the bar spread one shared set of props and override
 * what makes their state differ, so a new required prop of the bar belongs in that set.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { FilterButton, JobCategoryFilterButton } from '@/page/job/home/filter/FilterButton'
import { JobFilterBar } from '@/page/job/home/filter/JobFilterBar'
import { RecommendListTip } from '@/page/job/home/filter/RecommendListTip'

const bar = {
  filters: ['推荐', '最新'],
  activeIndex: 0,
  // The index counts from zero and the message from one: a tap on 最新, index 1, says 第2个列表.
  handleClickItem: (index: number) => toast(`第${index + 1}个列表`),
  handleClickCityBtn: () => toast('城市'),
  handleClickRelatedLv3Btn: () => toast('职类'),
  handleClickMore: () => toast('更多'),
}
const hangzhou = { province: '浙江', city: '杭州' }
/**
 * The second major leaves out checked, which counts as not ticked, so one of the two is chosen.
 */
const majorList = [{ name: '搜索推荐', checked: true }, { name: '图像识别' }]

export default [
  samplesOf(JobFilterBar, {
    未筛选: bar,
    全部选过: {
      ...bar,
      selectCity: [hangzhou, { province: '北京', city: '全部' }],
      hasFilterCity: true,
      showSelectMutualMajorsBtn: true,
      showNew: true,
      majorList,
      hasFilterMoreOptionsCount: 3,
    },
    新列表: { ...bar, activeIndex: 1, showNewTabTips: true, newTabIndex: 1 },
    没有求职偏好: { ...bar, isHunttingEmpty: true },
  }),
  samplesOf(
    FilterButton,
    {
      一个城市: { title: '城市', chosenTagLen: 1, hasFilter: true, selectCity: [hangzhou] },
      直辖市的区: {
        title: '城市',
        chosenTagLen: 1,
        hasFilter: true,
        selectCity: [{ province: '北京', city: '朝阳' }],
      },
    },
    { inline: true },
  ),
  samplesOf(JobCategoryFilterButton, { 选了一个: { majorList } }, { inline: true }),
  samplesOf(RecommendListTip, {
    可关闭: { text: '附近城市也有合适的职位', onClose: () => {}, style: { position: 'relative', top: 0 } },
  }),
] satisfies Samples[]
