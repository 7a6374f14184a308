/*
 * Shows the vector animations in their usual states, one of them also larger and one also as a
 * still image, with the full-width one on a stage of 400.
 */
import { FullWidthVectorAnimation } from '@/components/motion/FullWidthVectorAnimation'
import { TypedVectorAnimation } from '@/components/motion/TypedVectorAnimation'
import { VectorAnimation } from '@/components/motion/VectorAnimation'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'

const samples: Samples[] = [
  samplesOf(VectorAnimation, { 平常: {}, 大一些: { size: 48 } }, { inline: true }),
  samplesOf(TypedVectorAnimation, {
    会动: {},
    不动: { animType: 'image' },
  }),
  { name: 'FullWidthVectorAnimation', states: { 平常: onStage(<FullWidthVectorAnimation />, 400) } },
]
export default samples
