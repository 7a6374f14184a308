/*
 * Puts the rating controls and two company cards on show in fixed states, each state a set of
 * props under a Chinese label. `samplesOf` pairs a component with its states, and `onRows` passes
 * those states through `allOnStage`. The star input needs a small wrapper, since it holds no value
 * of its own here.
 */
import { useState } from 'react'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CompanyRatingCompanyCard } from '@/page/company/review/CompanyRatingCompanyCard'
import { RatingStar } from '@/page/company/review/edit/RatingStar'
import { StarRatingInput } from '@/page/company/review/edit/StarRatingInput'
import { CompanyReviewCard } from '@/page/content/feed/CompanyReviewCard'

/**
 * Only `states` is replaced; whatever else the samples carry, such as a name, stays.
 */
const onRows = (samples: Samples): Samples => ({ ...samples, states: allOnStage(samples.states) })

/**
 * Keeps the value that the input reports, so that a tap shows. It starts at 2.5, a half step,
 * which makes the two ways of tapping comparable.
 */
function Stars({ clickStarFull }: { clickStarFull?: boolean }) {
  const [value, setValue] = useState(2.5)
  return <StarRatingInput value={value} onChange={setValue} clickStarFull={clickStarFull} />
}

/**
 * `total` counts tenths of a star, so 45 stands for 4.5 stars.
 */
const card = {
  header: { title: '靠窗的工位', desc: '鹿栈数据员工' },
  text: '入职半年，七点以后灯自动关，想加班得自己去开。',
  company_review_detail: { webcid: '301', company_name: '鹿栈数据', total: 45 },
}

const samples: Samples[] = [
  samplesOf(
    RatingStar,
    {
      空: {},
      '空（线）': { useHalfEmptyImage: true },
      半: { value: 0.5 },
      满: { value: 2.5, size: 22 },
    },
    { inline: true },
  ),
  onRows({ ...samplesOf(Stars, { 先整后半: { clickStarFull: true }, 逐半: {} }), name: 'StarRatingInput' }),
  onRows(
    samplesOf(CompanyReviewCard, {
      平常: { card: { ...card, ip_loc: '北京' }, likeCnt: 12_300, cmtCnt: 8 },
      没有互动: { card },
      圈子里: { card: { ...card, ip_loc: '北京', circles: 5 }, likeCnt: 3, cmtCnt: 0 },
    }),
  ),
  onRows(
    samplesOf(CompanyRatingCompanyCard, {
      平常: { data: { webcid: '301', cname: '鹿栈数据', user_cnt: 40, job_cnt: 98, concern_status: 0 } },
      资料不全: { data: { webcid: '301', cname: '临江市新区远景智能供应链数据平台技术有限公司' } },
    }),
  ),
]
export default samples
