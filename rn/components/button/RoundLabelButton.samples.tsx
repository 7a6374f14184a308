import { RoundLabelButton } from '@/components/button/RoundLabelButton'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(RoundLabelButton, {
  平常: { label: '邀请同事', onPress: () => {} },
  长文字: { label: '邀请和你在同一家公司工作过的同事一起来回答这个问题' },
})
