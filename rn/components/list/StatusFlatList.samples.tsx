/*
 * Shows `StatusFlatList` with each status that changes what the member sees: loading, failed, at
 * the end and empty. The first three keep their two rows. The empty one passes an `EmptyNode`,
 * which is returned in place of the list.
 */
import { EmptyDataView } from '@/components/empty/EmptyDataView'
import { StatusFlatList } from '@/components/list/StatusFlatList'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'

const list = { data: sampleRows(0, 2), keyExtractor: (row: string) => row, renderItem: renderSampleRow }

const samples: Samples = {
  name: 'StatusFlatList',
  states: allOnStage(
    {
      加载中: <StatusFlatList {...list} status="fetching" />,
      失败: <StatusFlatList {...list} status="error" />,
      到底: <StatusFlatList {...list} status="full" />,
      空: <StatusFlatList {...list} data={[]} status="empty" EmptyNode={<EmptyDataView />} />,
    },
    200,
  ),
}
export default samples
