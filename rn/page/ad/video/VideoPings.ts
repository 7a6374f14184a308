import type { PageContextValue } from '@/core/page/PageContext'
import { AdTrackEvent, getTrackUrls } from '@/page/ad/handleAdPing'
import type { IncentiveAd } from '@/page/ad/video/IncentiveAd'
import { adPing } from '@/page/post/ad/adPing'

const quarters = [
  { part: 0.25, event: AdTrackEvent.videoQuarter },
  { part: 0.5, event: AdTrackEvent.videoHalf },
  { part: 0.75, event: AdTrackEvent.videoThreeQuarters },
]

/** What the ad's server is told of a rewarded video. */
export class VideoPings {
  ad: IncentiveAd = {}
  private clickPage = true
  private quartersTold = 0

  constructor(private readonly page: PageContextValue) {}

  handlePing = (event: number) => {
    if (event === AdTrackEvent.click) this.clickPing()
    else this.tell(event)
  }

  /** Counts once for the page, whatever was tapped. */
  clickPing() {
    if (this.clickPage) this.tell(AdTrackEvent.click)
    this.clickPage = false
  }

  /** Of the quarters that were played, one is told with each report of the player. */
  tellPlayed(part: number) {
    const next = quarters[this.quartersTold]
    if (!next || !(part >= next.part)) return
    this.quartersTold += 1
    this.tell(next.event)
  }

  private tell(event: number) {
    const { track_list, expire_time } = this.ad
    for (const url of getTrackUrls(track_list, event).urls ?? []) adPing({ url, context: this.page, expire_time })
  }
}
