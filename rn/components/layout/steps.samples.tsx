/*
 * Exports sample entries for the step line, the header with its progress marks, and the star
 * score. Where props alone tell the states apart, `samplesOf` takes the component and its props;
 * the header's states are written out as elements and go through `allOnStage`.
 */
import { HeaderBgBlock } from '@/components/layout/HeaderBgBlock'
import { StarScore } from '@/components/layout/StarScore'
import { StepLine } from '@/components/layout/StepLine'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import addPhoto from '@/resource/kit/badge/addPhoto.png'

/**
 * Four marks with one and the same icon, so `completeStep` runs from 0 to 4; `slice(0, 1)` leaves
 * a single mark.
 */
const marks = Array.from({ length: 4 }, () => ({ icon: getResourceUri({ url: addPhoto }) }))

const samples: Samples[] = [
  samplesOf(StepLine, { 第一步: { step: 1 }, 第二步: { step: 2 }, 第三步: { step: 3 } }),
  {
    name: 'HeaderBgBlock',
    alsoCalled: ['StepProgressBar'],
    states: allOnStage({
      刚开始: <HeaderBgBlock markConfig={marks} completeStep={0} />,
      做完两步: <HeaderBgBlock markConfig={marks} completeStep={2} />,
      全部做完: <HeaderBgBlock markConfig={marks} completeStep={4} />,
      只有一步: <HeaderBgBlock markConfig={marks.slice(0, 1)} completeStep={0} />,
    }),
  },
  samplesOf(StarScore, {
    '4.5 分': { score: 4.5 },
    '3.4 分，大一些': { score: 3.4, starStyle: { width: 20, height: 20 } },
  }),
]
export default samples
