/*
 * Shows the chip unselected and selected; a press leads nowhere, so each sample stays as it is
 * given.
 */
import { OptionContentItemView } from '@/components/choice/OptionContentItemView'
import { samplesOf } from '@/components/sample/Samples'

const onPress = () => {}

export default samplesOf(
  OptionContentItemView<{ name?: string }>,
  {
    未选: { data: { name: '互联网' }, onPress },
    已选: { data: { name: '人工智能 AI' }, is_active: true, onPress },
  },
  { inline: true },
)
