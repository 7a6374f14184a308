/*
 * One sample of the titled lines, with a line break inside one content and a long row of cities in
 * another.
 */
import { SelectList } from '@/components/choice/SelectList'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(SelectList, {
  平常: {
    data: [
      { title: '期望职位', content: '产品经理\r\n数据产品' },
      { title: '期望城市', content: '杭州、上海、苏州、南京、宁波、无锡、常州、嘉兴、绍兴、合肥' },
      { title: '期望薪资', content: '20-30K·14薪' },
    ],
    clickCallback: () => {},
  },
})
