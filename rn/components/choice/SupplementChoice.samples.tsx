/*
 * Samples of the row ticked, unticked and with a long selection, where a press asks for the
 * opposite `checked`.
 */
import { SupplementChoice } from '@/components/choice/SupplementChoice'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

/**
 * The prop is required, so each sample brings one that does nothing.
 */
const onPress = () => {}

export default samplesOf(
  alive(SupplementChoice, (change, { checked }) => ({ onPress: () => change({ checked: !checked }) })),
  {
    已选: { checked: true, selectionText: '远程办公', onPress },
    未选: { checked: false, selectionText: '每周到岗三天', onPress },
    长文字: { checked: true, selectionText: '远程办公、每周到岗三天、弹性上下班、加班调休、年假翻倍', onPress },
  },
)
