/*
 * Shows both types of the button, the default one and the gray one.
 */
import { PlainButton } from '@/components/button/PlainButton'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(
  PlainButton,
  { 平常: { children: '保存', onPress: () => {} }, 灰色: { type: 'gray', children: '取消', onPress: () => {} } },
  { inline: true },
)
