import { forRun } from '@/core/storage/runMemory'
import { reportCaughtError } from '@/core/tracking/reportCaughtError'
import { isSameId } from '@/core/util/isSameId'
import { ShakeListener, type ShakeListenerOptions } from '@/page/ad/card/ShakeListener'
import { phoneShaken, type Shake, shakesEnded } from '@/page/ad/card/shakeEvents'

interface ShakenCard {
  onChange: (isStartShake: boolean) => void
  /** The phone was shaken. One card gets the shake, and tells of it. */
  onShake: (shake?: Shake) => void
}

type Options = Omit<ShakeListenerOptions, 'onChange'>

/** An ad, however often a page shows it: the host knows it but once, and listens while any of its cards wants that. */
class ShakenAd {
  private readonly cards = new Set<ShakenCard>()
  private readonly listener: ShakeListener
  private isStartShake = false
  private endHearing = () => {}

  constructor(
    private readonly options: Options,
    private readonly onEnd: () => void,
  ) {
    this.listener = new ShakeListener({ ...options, onChange: isStartShake => this.change(isStartShake) })
  }

  join(card: ShakenCard) {
    this.cards.add(card)
    if (this.cards.size === 1) this.start()
    else card.onChange(this.isStartShake)
    return () => {
      card.onChange(false)
      if (this.cards.delete(card) && this.cards.size === 0) this.stop()
    }
  }

  private start() {
    const { react_id, ad } = this.options
    const { id = '' } = ad
    const ends = [
      phoneShaken.hear(shake => {
        if (isSameId(shake.react_id, react_id) && isSameId(shake.adId, id)) this.take(shake)
      }),
      shakesEnded.hear(({ adId }) => isSameId(adId, id) && this.change(false)),
    ]
    this.endHearing = () => {
      for (const end of ends) end()
    }
    this.listener.handleChangeShakeListener(1)
  }

  private stop() {
    this.endHearing()
    this.isStartShake = false
    this.listener.handleChangeShakeListener(0)
  }

  private take(shake: Shake) {
    const [first, ...others] = this.cards
    this.cards.clear()
    this.stop()
    for (const card of others) card.onShake()
    try {
      first?.onShake(shake)
    } catch (error) {
      // What goes wrong in one card must not reach the host.
      reportCaughtError('ad_shake', error)
    }
  }

  private change(isStartShake: boolean) {
    this.isStartShake = isStartShake
    for (const card of this.cards) card.onChange(isStartShake)
    if (this.cards.size === 0) this.onEnd()
  }
}

/** Those for which the host listens, or has not yet said that it stopped. */
const shakenAds = forRun(() => new Map<string, ShakenAd>())

/** From now on the card waits for shakes of its ad. Answers how to end that. */
export function joinShakes(options: Options, card: ShakenCard) {
  const ads = shakenAds()
  const key = `${options.react_id} ${options.ad.id}`
  const ad = ads.get(key) ?? new ShakenAd(options, () => ads.delete(key))
  ads.set(key, ad)
  return ad.join(card)
}
