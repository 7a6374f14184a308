/*
 * Gives QuoteCardChooser one sample for each of its three branches.
 */
import { samplesOf } from '@/components/sample/Samples'
import { QuoteCardChooser } from '@/page/content/feed/pages/profile/QuoteCardChooser'

const target = 'vornkelto://rct?component=FeedDetailPage&id=51001'
const title = '删掉四万行代码之后，系统快了三倍'
const article = { card: { title, sub_title: '周砚 · 云栈科技 架构师', icon: '/api/pictures/post/51001/1.svg', target } }
/**
 * The judge of 0 is enough for the job card; without the field the chooser would go on to the
 * plain quote.
 */
const job = {
  ejid: 'j1',
  judge: 0,
  position: '高级前端工程师',
  salary: '25-40K·15薪',
  company: '云栈科技',
  city: '杭州',
}

/**
 * The last sample has a title but no subtitle and no job, which leads to the plain quote card.
 */
export default samplesOf(QuoteCardChooser, {
  有标题: { feed: { style1: { quote_card: article } } },
  职位: { feed: { style46: { job_card: { ...job, target } } } },
  其他: { feed: { style1: { quote_card: { card: { title, target } } } }, listWidth: 343, is_open_tag: true },
})
