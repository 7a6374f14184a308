/*
 * Shows `LoadMore` with its default words and with others.
 */
import { LoadMore } from '@/components/loader/LoadMore'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(LoadMore, { 平常: {}, 搜索: { children: '暂无更多结果' } })
