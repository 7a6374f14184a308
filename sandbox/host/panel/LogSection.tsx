/*
 * Lists the log's entries under a filter, with a button that clears them. useLog supplies the
 * entries, the chosen filter narrows them on each render, and the rows are reversed after mapping,
 * so the entries array itself keeps its order.
 */
import { useState } from 'react'
import type { HostLog } from '../HostLog'
import { Choice } from './Choice'
import { kinds } from './kinds'
import { LogRow } from './LogRow'
import { useLog } from './useLog'

/**
 * The two extra keys share one namespace with the kinds, so no kind may be called all or failed.
 */
const filters = { all: '全部', ...kinds, failed: '失败' }

/** What has just passed, the newest first. */
export function LogSection({ log }: { log?: HostLog }) {
  const entries = useLog(log)
  const [filter, setFilter] = useState<keyof typeof filters>('all')
  // A failed request passes under all, failed and request alike, but not under broadcast.
  const shown = entries.filter(
    ({ kind, failed }) => filter === 'all' || (filter === 'failed' ? failed : kind === filter),
  )

  return (
    <>
      <div className="tools log-tools">
        <Choice label="种类" choices={filters} columns={6} value={filter} onChoose={setFilter} />
        <button type="button" className="plain" disabled={!entries.length} onClick={log?.clear}>
          清空
        </button>
      </div>
      <div className="scroll">
        {/* Each start of the phone counts its entries anew. */}
        {shown.map(entry => <LogRow key={`${entry.at} ${entry.id}`} entry={entry} />).reverse()}
        {!shown.length && <p className="none">还没有动静</p>}
      </div>
    </>
  )
}
