/*
 * Shows the deletion bar with nothing, some or all entries chosen, and while deleting; pressing
 * does nothing here.
 */
import { samplesOf } from '@/components/sample/Samples'
import { DeletionBar } from '@/page/content/feed/pages/history/DeletionBar'

const press = { onPressAll() {}, onPressDelete() {} }

export default samplesOf(DeletionBar, {
  没有选: { count: 0, isAllChosen: false, ...press },
  选了一些: { count: 24, isAllChosen: false, ...press },
  全选: { count: 25, isAllChosen: true, ...press },
  正在删除: { count: 25, isAllChosen: true, isDeleting: true, ...press },
})
