/*
 * Shows both sizes off and on, and one on its way to on. A press feeds the reported state back as
 * `checked`.
 */
import { KitSwitch } from '@/components/choice/KitSwitch'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

const texts = { checkedText: '开启中', unCheckedText: '点击开启' }

export default samplesOf(
  alive(KitSwitch, change => ({ onChange: checked => change({ checked }) })),
  {
    关: {},
    开: { checked: true },
    正在打开: { size: 'huge', wished: true, ...texts },
    大而关: { size: 'huge', ...texts },
    大而开: { size: 'huge', checked: true, ...texts },
  },
  { inline: true },
)
