/*
 * Shows the button alone, then with a caller's margin and a red that its own blue overrules.
 */
import { SaveButton } from '@/components/button/SaveButton'
import { samplesOf } from '@/components/sample/Samples'

const onPress = () => {}

export default samplesOf(SaveButton, {
  平常: { onPress },
  在页面里: { buttonText: '保存并继续', style: { marginHorizontal: 24, backgroundColor: 'red' }, onPress },
})
