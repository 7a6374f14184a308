import { KeltoNative } from '@/core/host/KeltoNative'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import type { AdRecord } from '@/page/record/ad/AdRecord'

const usualSensitivity = 70
const repeatAfter = 500

export interface ShakeListenerOptions {
  react_id: string
  ad: AdRecord
  /** The host listens, or does so no longer. */
  onChange: (isStartShake: boolean) => void
  /** The record of how long a start took tells its result too. */
  tellsResult?: boolean
}

/** Has the host listen for shakes of the phone on behalf of one ad. */
export class ShakeListener {
  private wanted = 0

  constructor(private readonly options: ShakeListenerOptions) {}

  /** 1 starts, anything else stops. */
  handleChangeShakeListener(status: number) {
    this.wanted = status
    const begin = Date.now()
    this.ask(status, (react_id, adId, res) => {
      this.changeShakeListenerCallback(react_id, adId, res, status, true)
      if (status === 1) this.record({ status, time: Date.now() - begin, ...(this.options.tellsResult && { res }) })
    })
  }

  private changeShakeListenerCallback(react_id: string, adId: string, res: number, status: number, isFirst: boolean) {
    const isOurs = isSameId(react_id, this.options.react_id) && isSameId(adId, this.adId)
    if (isOurs && res === 1 && status === this.wanted) this.options.onChange(status === 1)
    if (isOurs && res !== 1 && isFirst) {
      setTimeout(() => {
        // Meanwhile the opposite may have been asked for.
        if (status !== this.wanted) return
        this.ask(status, (...answer) => this.changeShakeListenerCallback(...answer, status, false))
      }, repeatAfter)
    }
    this.record({ reactId: react_id, adId, res, status, isFirst })
  }

  private ask(status: number, answer: (react_id: string, adId: string, result: number) => void) {
    // Hosts have both, or none.
    if (!KeltoNative.startShakeListener) return
    const { react_id, ad } = this.options
    const sensitivity = ad.extra?.click_area?.sensitivity || usualSensitivity
    if (status === 1) KeltoNative.startShakeListener(react_id, this.adId, sensitivity, answer)
    else KeltoNative.stopShakeListener?.(react_id, this.adId, answer)
  }

  private get adId() {
    return this.options.ad.id ?? ''
  }

  private record(fields: object) {
    logV2(this.options.react_id, 'adcard_change_shake_listener', fields)
  }
}
