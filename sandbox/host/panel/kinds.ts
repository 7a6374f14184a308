/*
 * Gives each kind of log entry its label, for the rows and the filter alike.
 */
import type { LogEntry } from '../HostLog'

export const kinds: Record<LogEntry['kind'], string> = {
  request: '请求',
  broadcast: '广播',
  track: '埋点',
  host: '宿主',
}
