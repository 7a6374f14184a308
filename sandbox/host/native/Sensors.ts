import { toJson } from '@/core/host/Json'
import { broadcast, type Emit } from './broadcast'

/** What happens to a phone and not to a browser. The panel has a button for each. */
export class Sensors {
  /** The pages that wait for a shake, by the ad that they show. */
  private readonly waiting = new Map<string, { react_id: string; end: ReturnType<typeof setTimeout> }>()

  constructor(private readonly emit: Emit) {}

  /** The sensor takes much power: it is switched off after a minute. */
  waitForShake(react_id: string, adId: string) {
    this.stopWaiting(adId)
    const end = setTimeout(() => {
      this.waiting.delete(adId)
      this.emit('app_shake_auto_stopped', { data: toJson({ adId }) })
    }, 60_000)
    this.waiting.set(adId, { react_id, end })
  }

  stopWaiting(adId: string) {
    clearTimeout(this.waiting.get(adId)?.end)
    this.waiting.delete(adId)
  }

  shake = () => {
    for (const [adId, { react_id }] of this.waiting) {
      this.emit('app_shake_triggered', { data: toJson({ react_id, adId, x: 1.8, y: 2.4, z: 0.6 }) })
    }
  }

  takeScreenshot = () => broadcast(this.emit, 'action.takescreenshot', {})
}
