/*
 * Shows the number of failed log entries as a badge, and nothing at all while there are none.
 */
import type { HostLog } from '../HostLog'
import { useLog } from './useLog'

export function FailureCount({ log }: { log?: HostLog }) {
  const count = useLog(log).filter(({ failed }) => failed).length

  return (
    count > 0 && (
      <span className="badge" title={`${count} 个失败`}>
        {count}
      </span>
    )
  )
}
