/*
 * Exports samples of `PagedListView`, one for each thing it can show around or in place of its
 * rows; the props are fixed, so each state stands still.
 */
import { PagedListView } from '@/components/list/PagedListView'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'

/**
 * `fetchData` does nothing, so a tap on retry leaves the failed state as it is.
 */
const list = { setKeyExtractor: (row: string) => row, renderItem: renderSampleRow, fetchData() {} }
const rows = sampleRows(0, 2)

const samples: Samples = {
  name: 'PagedListView',
  states: allOnStage(
    {
      第一页加载中: <PagedListView {...list} loading="fetching" remain />,
      加载中: <PagedListView {...list} list={rows} loading="fetching" remain />,
      失败: <PagedListView {...list} list={rows} loading="error" remain />,
      到底: <PagedListView {...list} list={rows} finished_text="更多榜单位置虚位以待～" />,
      空: <PagedListView {...list} />,
    },
    200,
  ),
}
export default samples
