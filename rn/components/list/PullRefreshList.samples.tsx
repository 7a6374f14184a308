/*
 * Exports a sample of `PullRefreshList` that can be pulled and grows to 30 rows, with timers of
 * 800 ms in place of requests. The list learns through `done` how each request ended.
 */
import { useRef, useState } from 'react'
import { PullRefreshList } from '@/components/list/PullRefreshList'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'

/** Three pages, of which the last fails the first time. */
function SampleList() {
  const [rows, setRows] = useState(() => sampleRows(0))
  const hasFailed = useRef(false)

  return (
    <PullRefreshList
      data={rows}
      keyExtractor={row => row}
      renderItem={renderSampleRow}
      ItemSeparatorComponent={SeparatorLine1}
      nestedScrollEnabled
      canPullRefresh
      onPullRefreshData={(_, done) => {
        // A refresh drops the further pages and starts again from the first rows.
        setTimeout(() => {
          setRows(sampleRows(0))
          done({ refreshTip: '为你更新了 10 位同行' })
        }, 800)
      }}
      canLoadMore={rows.length < 30}
      showEmptyMore
      onLoadMoreData={done => {
        setTimeout(() => {
          // At 20 rows the first try fails and sets the flag, so the retry passes and clears it.
          // After a refresh the last page therefore fails once more.
          const fails = rows.length === 20 && !hasFailed.current
          hasFailed.current = fails
          if (fails) return done({ load_more_status: 'error', error_msg: '网络不太好' })
          // The new rows start at the current count, which keeps them, and so their keys, distinct
          // from those before.
          setRows([...rows, ...sampleRows(rows.length)])
          done()
        }, 800)
      }}
    />
  )
}

const samples: Samples = {
  name: 'PullRefreshList',
  alsoCalled: ['MobxPullRefreshFlatList'],
  states: { 平常: onStage(<SampleList />, 320) },
}
export default samples
