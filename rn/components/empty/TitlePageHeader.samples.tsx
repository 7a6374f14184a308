/*
 * Shows the page head with short texts, with a subtitle long enough to wrap, and on a coloured
 * ground that the head and its text block both have to take.
 */
import { TitlePageHeader } from '@/components/empty/TitlePageHeader'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

const samples: Samples = {
  name: 'TitlePageHeader',
  states: allOnStage({
    平常: <TitlePageHeader title="完善职业经历" subTitle="让老同事和同行更快找到你" />,
    长文字: (
      <TitlePageHeader
        title="选择你想了解的职业方向"
        subTitle="最多可以选择十个方向，我们会据此为你推荐相关的人脉、职位和讨论，之后可以随时修改"
      />
    ),
    有底色: (
      <TitlePageHeader
        title="完善职业经历"
        subTitle="让老同事和同行更快找到你"
        style={{ backgroundColor: '#E8EEFF' }}
      />
    ),
  }),
}
export default samples
