/*
 * Shows PulseSkeleton in its one state; it takes no props.
 */
import { samplesOf } from '@/components/sample/Samples'
import { PulseSkeleton } from '@/components/skeleton/PulseSkeleton'

export default samplesOf(PulseSkeleton, { 平常: {} })
