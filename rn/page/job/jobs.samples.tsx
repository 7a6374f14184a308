/*
 * Gives the sample pages for the job search history, the area and category selectors and the job
 * cards. Small wrapper components supply what a bare element can't: stored searches for the
 * history, and a held choice for the area selector.
 */
import { useEffect, useState } from 'react'
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { AreaSelector } from '@/page/job/AreaSelector'
import { CategorySelector } from '@/page/job/CategorySelector'
import { CampusJobCard, HuntStateGuideCard } from '@/page/job/HuntStateGuideCard'
import { JobSearchHistory } from '@/page/job/JobSearchHistory'
import { setJobSearches } from '@/page/job/jobSearches'

/**
 * Short and long words are mixed, so that folding has rows of uneven width to deal with.
 */
const words = [
  '产品经理',
  '北京 前端',
  '医疗与健康方向的高级用户体验研究员',
  '算法',
  '供应链',
  '数据分析师',
  '品牌',
  '店长',
]

function History() {
  // Replaces whatever searches were stored. React runs a child's effects before its parent's, so a
  // listener that the history sets up in an effect hears this broadcast.
  useEffect(() => setJobSearches(words.map(query => ({ query }))), [])
  return <JobSearchHistory folding onSearchConditionChange={({ query = '' }) => toast(query)} />
}

const places = [{ name: '浙江', cities: [{ name: '杭州' }, { name: '宁波' }] }]
const fields = [{ name: '产品', items: [{ name: '数据产品' }] }]

function Selectors() {
  // The chosen levels go back in as props, so a choice stays visible; the category selector just
  // shows its choice in a toast.
  const [place, choosePlace] = useState<{ level1?: object; level2?: object }>({})
  return (
    <>
      <AreaSelector
        locals={places}
        selected_level1={place.level1}
        selected_level2={place.level2}
        onChange={choosePlace}
      />
      <CategorySelector majors={fields} onChange={({ level2 }) => toast(JSON.stringify(level2))} />
    </>
  )
}

/**
 * Shared by the card samples; the hidden one spreads it into a new object, so the others keep
 * theirs.
 */
const job = {
  id: 62001,
  ejid: 'job-62001',
  company: '鹿栈数据',
  position: '后端工程师',
  city: '北京',
  salary_str: '25k-40k/月',
}

const samples: Samples[] = [
  { name: 'JobSearchHistory', states: { 很多: <History /> } },
  { name: 'AreaSelector', alsoCalled: ['CategorySelector'], states: { 平常: <Selectors /> } },
  {
    name: 'HuntStateGuideCard',
    alsoCalled: ['JobCard', 'CampusJobCard'],
    states: {
      平常: <HuntStateGuideCard value={job} />,
      问求职状态: <HuntStateGuideCard value={job} showHuntStateGuide huntStateId={3} />,
      只剩提问: <HuntStateGuideCard value={{ ...job, hidden: true }} showHuntStateGuide />,
      校园: <CampusJobCard value={job} dataType="new" />,
    },
  },
]
export default samples
