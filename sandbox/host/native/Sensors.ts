import { toJson } from '@/core/host/Json'
import { broadcast, type Emit } from './broadcast'

const keyOf = (react_id: string, adId: string) => `${react_id}/${adId}`

/** What happens to a phone and not to a browser. The panel has a button for each. */
export class Sensors {
  /** Two pages may show the same ad, and each waits for itself. */
  private readonly waiting = new Map<string, { react_id: string; adId: string; end: ReturnType<typeof setTimeout> }>()

  constructor(private readonly emit: Emit) {}

  /** The sensor takes much power: it is switched off after a minute. */
  waitForShake(react_id: string, adId: string) {
    const key = keyOf(react_id, adId)
    this.stopWaiting(react_id, adId)
    const end = setTimeout(() => {
      this.waiting.delete(key)
      this.emit('app_shake_auto_stopped', { data: toJson({ adId }) })
    }, 60_000)
    this.waiting.set(key, { react_id, adId, end })
  }

  stopWaiting(react_id: string, adId: string) {
    const key = keyOf(react_id, adId)
    clearTimeout(this.waiting.get(key)?.end)
    this.waiting.delete(key)
  }

  shake = () => {
    for (const { react_id, adId } of this.waiting.values()) {
      this.emit('app_shake_triggered', { data: toJson({ react_id, adId, x: 1.8, y: 2.4, z: 0.6 }) })
    }
  }

  takeScreenshot = () => broadcast(this.emit, 'action.takescreenshot', {})
}
