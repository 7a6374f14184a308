/*
 * Offers one sample of the highlight, in a single state and with a handler that does nothing.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { ExposureHighlight } from '@/page/profile/exposure/ExposureHighlight'

const samples: Samples[] = [
  { name: 'ExposureHighlight', states: { 平常: onStage(<ExposureHighlight onPress={() => {}} />, 640) } },
]
export default samples
