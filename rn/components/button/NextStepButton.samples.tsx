/*
 * Shows the button with its default label, with another label, and disabled.
 */
import { NextStepButton } from '@/components/button/NextStepButton'
import { samplesOf } from '@/components/sample/Samples'

const onPress = () => {}

export default samplesOf(NextStepButton, {
  平常: { onPress },
  最后一步: { label: '完成', onPress },
  不可用: { disable: true, onPress },
})
