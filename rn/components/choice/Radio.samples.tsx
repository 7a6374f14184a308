/*
 * Shows the mark chosen, not chosen, disabled and large.
 */
import { Radio } from '@/components/choice/Radio'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

const onPress = () => {}

export default samplesOf(
  alive(Radio, (change, { selected }) => ({
    accessibilityLabel: '选择',
    // Flips the state, so a second press clears the mark here; `Radio` itself only reports the
    // press.
    onPress: () => change({ selected: !selected }),
  })),
  {
    未选: { onPress },
    已选: { selected: true, onPress },
    不可用: { disabled: true },
    已选而不可用: { selected: true, disabled: true },
    大: { selected: true, size: 24, onPress },
  },
  { inline: true },
)
