/*
 * Shows the section title in three states, each with its own words and tag. The longest title
 * tests a narrow row, where the text can shrink because its style has flexShrink 1.
 */
import { View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import { MemberTitleStyles } from '@/styles/member/MemberTitleStyles'

const { TitleContainer, TitleBorder, TitleText, TitleTag } = MemberTitleStyles

const title = (name: string, tag: string) => (
  <View style={{ paddingHorizontal: 16, paddingBottom: 16 }}>
    <TitleContainer>
      <TitleBorder />
      <TitleText>{name}</TitleText>
      <TitleTag>{tag}</TitleTag>
    </TitleContainer>
  </View>
)

const samples: Samples = {
  name: 'MemberTitleStyles',
  states: {
    会员: title('会员特权', '更精准'),
    招聘会员: title('招聘会员功能', '更精准'),
    长标题: title('开通招聘会员后，你的职位会优先推荐给这些人', '限时'),
  },
}
export default samples
