/*
 * Shows the row loading, failed and without data, the first two also without words. The empty
 * `clickError` matters: without a handler the retry is disabled.
 */
import { StatusLoader } from '@/components/loader/StatusLoader'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(
  StatusLoader,
  {
    加载中: { status: 'fetching', imageStyle: { width: 17, height: 17 } },
    没有文字: { status: 'fetching', isShowText: false },
    失败: { status: 'error', clickError() {} },
    失败没有文字: { status: 'error', isShowText: false, clickError() {} },
    没有数据: { status: 'empty' },
  },
  { alsoCalled: ['ListLoadFooter', 'ListLoadingView'] },
)
