/*
 * Shows `LoadingSpinner`, which takes no props.
 */
import { LoadingSpinner } from '@/components/loader/LoadingSpinner'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(LoadingSpinner, { 平常: {} })
