/*
 * Sample states for the company card and for the filter pickers of the company search. The card's
 * states build on one another: a bare company, the same with counts, then with reviews, a picture
 * or a summary. The pickers share two small lists made from names.
 */
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CompanyResultCard } from '@/page/search/company/CompanyResultCard'
import { FilterOptionList } from '@/page/search/company/FilterOptionList'
import { IndustryFilterPicker, RegionFilterPicker } from '@/page/search/company/levelPickers'

/**
 * Puts each state of a sample through allOnStage and leaves its other fields alone; here only the
 * card needs it.
 */
const onRows = (samples: Samples): Samples => ({ ...samples, states: allOnStage(samples.states) })

const company = { webcid: 301, name: '鹿栈数据', logo: '/api/pictures/company/301.svg', concern_status: 0 }
const counted = { ...company, user_text: '1.2万', job_text: '35', show_job: 1 }
const said = ['开会能说不同意见，说完也不会被记住。', '工资准时，年终奖写在合同里。', '七点以后灯自动关。', '不打卡。']
/**
 * Four reviews are more than selectedReviews keeps, which is two, or three beside a picture, so
 * the cut is exercised as well.
 */
const select_content = { data: said.map(content => ({ title: '在职员工', content })) }
const summary = '开会能说不同意见，七点以后灯自动关；想学数据的新人愿意来，想躺着的人会觉得节奏紧。'

const orders = ['综合排序', '人数最多', '最近活跃'].map(name => ({ name }))
/**
 * 浙江 gets the items 全部 and 浙江某地, which is why the chosen state below can name 浙江某地 as its second
 * level.
 */
const levels = ['广东', '浙江'].map(name => ({ name, items: [{ name: '全部' }, { name: `${name}某地` }] }))

const samples: Samples[] = [
  onRows(
    samplesOf(CompanyResultCard, {
      人数和职位: { company: counted },
      榜单和点评: {
        company: {
          ...counted,
          highlightCompanyName: '<dref t=0 cs=#ff001f>鹿栈</dref>数据',
          brand_text: '年度雇主榜 · 企业服务第 3 名',
          select_content,
          highlight_content: { text: '新人第一周只要认识人就够了。' },
        },
      },
      带图点评: { company: { ...company, imgUrl: '/api/pictures/scene/desk/3.svg', select_content } },
      短总结: { company: { ...company, company_search_geo: { ai_summary: [{ type: 'text', text: '工资准时。' }] } } },
      长总结: {
        company: {
          ...company,
          name: '临江市新区远景智能供应链数据平台技术有限公司',
          company_search_geo: { ai_summary: [{ type: 'text', text: summary.repeat(3) }] },
        },
      },
      什么都没有: { company: { name: '无名小店' } },
    }),
  ),
  samplesOf(FilterOptionList<{ name: string }>, { 三个: { list: orders, selected: orders[1] } }),
  samplesOf(RegionFilterPicker, {
    未选: { list: levels },
    已选: { list: levels, selected_level1: { name: '浙江' }, selected_level2: { name: '浙江某地' } },
  }),
  samplesOf(IndustryFilterPicker, { 未选: { list: levels } }),
]
export default samples
