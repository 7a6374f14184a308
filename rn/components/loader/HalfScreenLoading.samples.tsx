/*
 * Shows `HalfScreenLoading` in its single state, without any props.
 */
import { HalfScreenLoading } from '@/components/loader/HalfScreenLoading'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(HalfScreenLoading, { 平常: {} })
