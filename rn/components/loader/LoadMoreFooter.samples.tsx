/*
 * Shows `LoadMoreFooter` with and without more rows to come.
 */
import { LoadMoreFooter } from '@/components/loader/LoadMoreFooter'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(LoadMoreFooter, { 还有: { hasMore: true }, 没有了: {} })
