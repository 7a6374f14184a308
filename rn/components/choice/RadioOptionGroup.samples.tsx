/*
 * Shows the group with one and with several choices; the reported list is put back as `value`.
 */
import { type Option, RadioOptionGroup } from '@/components/choice/RadioOptionGroup'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

/**
 * The place in the list becomes the value, so the values run from 0 to 4.
 */
const options = ['应届', '一至三年', '三至五年', '五至十年', '十年以上不限行业'].map((label, value) => ({
  label,
  value,
}))
const onChange = () => {}

/**
 * Settles the item type for `alive`, as the component itself is generic.
 */
interface Props {
  options: Option[]
  value?: Option[]
  multi?: boolean
  onChange: (chosen: Option[]) => void
}

export default samplesOf(
  alive<Props>(RadioOptionGroup, change => ({ onChange: value => change({ value }) })),
  {
    单选: { options, value: options.slice(1, 2), onChange },
    多选: { options, multi: true, value: options.slice(2, 5), onChange },
  },
  { alsoCalled: ['RadioItemGroup', 'RadioItem'] },
)
