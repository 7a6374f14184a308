/*
 * Shows the step header, two pages of the registration and the identity options as samples to look
 * at. The pages are real ones from `getProfileGuideCompletePage`, with fixed forms and without a
 * request for their texts.
 */
import { CheckOptionRow } from '@/components/choice/CheckOptionRow'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CardRoot } from '@/page/profile/card/CardRoot'
import { getProfileGuideCompletePage } from '@/page/profile/card/complete/getProfileGuideCompletePage'
import { IDENTITY_OPTIONS } from '@/page/profile/card/complete/identityOptions'
import { StepHeader } from '@/page/profile/card/complete/StepHeader'
import { Company, Location, Position } from '@/page/profile/card/form/pickerItems'

/**
 * The first step is done and the rest are open: `card` gets 1, `work` to `introduce` get 0.
 */
const steps = (['card', 'work', 'edu', 'other_info', 'introduce'] as const).map((type, place) => ({
  type,
  value: Number(place === 0),
}))

const registerPage = (regPage: number) =>
  CardRoot(
    getProfileGuideCompletePage({
      regPage,
      forbidReqPageConfig: true,
      pingV2EventNamePre: 'sample',
      forms: [Company, Position, Location],
    }),
  )
/**
 * Made once, outside any render: a component made anew each time would be another type to React
 * and would lose its state. Page 1 scrolls its header along, page 2 keeps it above the scrolled
 * part.
 */
const [FirstPage, SecondPage] = [registerPage(1), registerPage(2)]

/**
 * With `work` as the current step, the header shows a done, a current and three open marks at
 * once.
 */
const samples: Samples[] = [
  samplesOf(StepHeader, {
    五步: { title: '完善名片，让更多人认识你', progresses: steps, currentProgress: 'work' },
    白色: { title: '完善名片，让更多人认识你', progresses: steps, currentProgress: 'work', useWhiteStyle: true },
  }),
  {
    name: 'getProfileGuideCompletePage',
    states: allOnStage({ 注册第一页: <FirstPage />, 注册第二页: <SecondPage /> }, 640),
  },
  {
    name: 'IDENTITY_OPTIONS',
    states: Object.fromEntries(
      IDENTITY_OPTIONS.map(({ label, description }, place) => [
        label,
        <CheckOptionRow
          key={label}
          data={{ name: `${label}：${description}` }}
          selected={place === 0}
          onSelect={() => {}}
        />,
      ]),
    ),
  },
]
export default samples
