/*
 * Shows the bar with a selection, without one, and over the full width with a padding of its own.
 */
import { Segmented } from '@/components/choice/Segmented'
import type { Segment, SegmentedProps } from '@/components/choice/SegmentedCore'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

const options = [
  { value: 'hot', labelName: '最热' },
  { value: 'new', labelName: '最新' },
  { value: 'mine', labelName: '与我有关' },
]
const onChange = () => {}

/**
 * `onChange` hands over the whole option, of which only `value` is put back, so a press moves the
 * selection.
 */
export default samplesOf(
  alive<SegmentedProps<Segment>>(Segmented, change => ({ onChange: ({ value }) => change({ value }) })),
  {
    平常: { options, value: 'hot', onChange },
    没有选中: { options, onChange },
    满宽: { options, value: 'new', fullWidth: true, itemStyle: { paddingVertical: 6 }, onChange },
  },
  { inline: true, alsoCalled: ['SegmentedCore'] },
)
