/*
 * Sets the landing view of a job in its two extremes, texts far too long and a job without a
 * single field, and puts the skeleton beside it. `satisfies` checks the list against `Samples` and
 * keeps its literal types.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { InternSkeleton } from '@/page/job/intern/InternSkeleton'
import { JobLandingView } from '@/page/job/intern/JobLandingView'

const nothing = () => {}
const long = '负责把一句话说清楚再说清楚直到所有人都听懂为止的产品经理'
const landing = { onBack: nothing, onApply: nothing, onCopyLink: nothing }

export default [
  {
    name: 'JobLandingView',
    states: {
      长文字: onStage(
        <JobLandingView
          {...landing}
          job={{ title: long + long, salaryText: '150-200元/天·月结', companyName: long, summary: long.repeat(3) }}
        />,
        480,
      ),
      空缺: onStage(<JobLandingView {...landing} job={{}} />, 320),
    },
  },
  { name: 'InternSkeleton', states: { 加载中: onStage(<InternSkeleton />, 320) } },
] satisfies Samples[]
