import { toJson } from '@/core/host/Json'
import { broadcast, type Emit } from './broadcast'

/** What happens to a phone and not to a browser. The panel has a button for each. */
export class Sensors {
  /** The pages that wait for a shake, by the ad that they show. */
  private readonly waiting = new Map<string, string>()

  constructor(private readonly emit: Emit) {}

  waitForShake(react_id: string, adId: string) {
    this.waiting.set(adId, react_id)
  }

  stopWaiting(adId: string) {
    this.waiting.delete(adId)
  }

  shake = () => {
    for (const [adId, react_id] of this.waiting) {
      this.emit('app_shake_triggered', { data: toJson({ react_id, adId }) })
    }
  }

  takeScreenshot = () => broadcast(this.emit, 'action.takescreenshot', {})
}
