/*
 * Gathers the samples for the guide pages: the header, the step bar for three pages, and the bare
 * styled parts. The first two are given as props for a component; the parts are laid out by hand,
 * as they only make sense together.
 */
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { GuidePageHeader } from '@/page/profile/guideFrame/GuidePageHeader'
import { GuidePageStyles } from '@/page/profile/guideFrame/GuidePageStyles'
import { GuideStepProgress } from '@/page/profile/guideFrame/GuideStepProgress'

const { Wrapper, Title, SubTitle, SubmitBtn, SubmitText, JumpBtn, JumpText, TipText } = GuidePageStyles

/**
 * The header with no props shows that the close button still has room without any text.
 */
const samples: Samples[] = [
  samplesOf(GuidePageHeader, {
    标题和说明: { title: '你擅长什么？', subTitle: '为你推荐行业热点、优质人脉' },
    大按钮: { title: 'Hi, 林晚', subTitle: '好久没有更新你的职业动向，记录一下吧', use6Style: true },
    只有关闭: {},
  }),
  samplesOf(GuideStepProgress, {
    名片: { pageName: 'business' },
    工作: { pageName: 'work' },
    教育: { pageName: 'edu' },
  }),
  {
    name: 'GuidePageStyles',
    states: allOnStage({
      页面: (
        <Wrapper style={{ padding: 20, gap: 12 }}>
          <Title>完善资料</Title>
          <SubTitle>让更多人找到你</SubTitle>
          <SubmitBtn>
            <SubmitText>下一步</SubmitText>
          </SubmitBtn>
          <JumpBtn>
            <JumpText>跳过</JumpText>
          </JumpBtn>
          <TipText>随时可以修改</TipText>
        </Wrapper>
      ),
    }),
  },
]
export default samples
