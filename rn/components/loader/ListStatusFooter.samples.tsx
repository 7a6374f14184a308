/*
 * Shows `ListStatusFooter` while loading, failed, full and empty, the last also with its own text.
 */
import { ListStatusFooter } from '@/components/loader/ListStatusFooter'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(ListStatusFooter, {
  加载中: { status: 'loading' },
  失败: { status: 'error', clickError() {} },
  到底: { status: 'full' },
  空: { status: 'empty' },
  空的说明: { status: 'empty', emptyText: '你的送礼旅程还尚未开始哦～' },
})
