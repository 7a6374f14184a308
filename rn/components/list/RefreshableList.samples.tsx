/*
 * Shows `RefreshableList` in four states on stages of the same height: new items on top, a page
 * loading, a failed page and no rows. The first three share their two rows, and the last replaces
 * them by an empty array.
 */
import { RefreshableList } from '@/components/list/RefreshableList'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'

/**
 * `contact` is optional because the element is created without it; the list clones it with the
 * item of each row.
 */
const Row = ({ contact = '' }: { contact?: string }) => renderSampleRow({ item: contact })
const list = { dataList: sampleRows(0, 2), children: <Row />, loadMore() {} }

const samples: Samples = {
  name: 'RefreshableList',
  states: allOnStage(
    {
      有新数据: <RefreshableList {...list} unread_count={2} showFoot={2} />,
      加载中: <RefreshableList {...list} showFoot={1} />,
      失败: <RefreshableList {...list} showFoot={3} />,
      空: <RefreshableList {...list} dataList={[]} emptyObj={{ emptyDescribe: '过段时间再来看看' }} />,
    },
    260,
  ),
}
export default samples
