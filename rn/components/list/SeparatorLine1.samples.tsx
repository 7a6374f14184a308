/*
 * Shows the line at full width and indented by 60.
 */
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(SeparatorLine1, { 平常: {}, 缩进: { style: { marginLeft: 60 } } })
