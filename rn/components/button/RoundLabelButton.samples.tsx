/*
 * Shows the pill with a short label and with one too long for its single line.
 */
import { RoundLabelButton } from '@/components/button/RoundLabelButton'
import { samplesOf } from '@/components/sample/Samples'

/**
 * The pill is white, so a faint border sets it off from a white page.
 */
const onPage = { borderWidth: 1, borderColor: '#8884' }

export default samplesOf(RoundLabelButton, {
  平常: { label: '邀请同事', onPress: () => {}, style: onPage },
  长文字: { label: '邀请和你在同一家公司工作过的同事一起来回答这个问题', style: onPage },
})
