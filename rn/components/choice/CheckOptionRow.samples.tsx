/*
 * Shows the row unselected, selected, and with a name too long for its single line.
 */
import { CheckOptionRow } from '@/components/choice/CheckOptionRow'
import { samplesOf } from '@/components/sample/Samples'

const onSelect = () => {}

export default samplesOf(CheckOptionRow<{ name: string }>, {
  未选: { data: { name: '工作经历' }, onSelect },
  已选: { data: { name: '教育经历' }, selected: true, onSelect },
  长文字: { data: { name: '名字长到一行怎么也放不下，只好在末尾断开的一个选项' }, onSelect },
})
