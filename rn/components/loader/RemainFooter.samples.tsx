/*
 * Shows the footer loading, failed, and at its end, where no status is needed.
 */
import { RemainFooter } from '@/components/loader/RemainFooter'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(RemainFooter, {
  加载中: { remain: 1, loadMoreStatus: 'loading' },
  失败: { remain: 1, loadMoreStatus: 'error' },
  没有了: { remain: 0 },
})
