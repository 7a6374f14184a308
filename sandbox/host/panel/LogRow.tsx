/*
 * Shows one log entry as a folded row whose detail is turned into text only while the row is open.
 * The toggle event copies the state of the details element into React, and that decides whether
 * asText runs.
 */
import { memo, useState } from 'react'
import type { LogEntry } from '../HostLog'
import { kinds } from './kinds'

/**
 * memo compares the entry by reference, so an entry that is changed in place does not redraw its
 * row.
 */
export const LogRow = memo(({ entry }: { entry: LogEntry }) => {
  const [isOpen, setIsOpen] = useState(false)

  return (
    <details className="entry" data-failed={entry.failed} onToggle={event => setIsOpen(event.currentTarget.open)}>
      <summary>
        <span className="title">{entry.title}</span>
        <small>
          {kinds[entry.kind]}
          <span className="note">{entry.note}</span>
          {new Date(entry.at).toTimeString().slice(0, 8)}
        </small>
      </summary>
      {isOpen && <pre>{asText(entry.detail)}</pre>}
    </details>
  )
})

function asText(detail: unknown) {
  if (detail === undefined) return '没有更多内容'
  try {
    // A string stays as it is, without added quotes. JSON.stringify throws on a circular object or
    // a BigInt, and the plain String form is shown then.
    return typeof detail === 'string' ? detail : JSON.stringify(detail, null, 2)
  } catch {
    return String(detail)
  }
}
