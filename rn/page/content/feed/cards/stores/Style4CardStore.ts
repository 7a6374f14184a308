import { debounce } from 'es-toolkit'
import { openSchema } from '@/core/navigation/openSchema'
import { trackEvent } from '@/core/tracking/trackEvent'
import { type CardTap, FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { clickCard } from '@/page/post/actions/openFeed'
import { CompanyClickArea, EVENT_NAMES } from '@/page/record/feed/feedEvents'
import type { PersonBlock } from '@/page/record/feed/socialBlocks'

const oncePerTap = { edges: ['leading' as const] }

/** The older card of a person's day, which also leads to their company. */
export class Style4CardStore extends FeedCardStore<PersonBlock> {
  /** Opens the company, once for several quick taps. */
  readonly onPressCompany = debounce(
    (position?: number) => this.open(this.styleData.company_target, CompanyClickArea.company, position),
    250,
    oncePerTap,
  )

  /** The same, as the card calls it. */
  readonly onCompanyClick = this.onPressCompany

  readonly onAvatarClick = debounce(
    (position?: number) => this.open(this.styleData.target, CompanyClickArea.header, position),
    250,
    oncePerTap,
  )

  readonly onTitleClick = debounce(
    (position?: number) => this.open(this.styleData.target, CompanyClickArea.title, position),
    250,
    oncePerTap,
  )

  /** A post on its way opens too: the card shows somebody else's day. */
  override onPressCard({ context, position, scene }: CardTap) {
    this.pressPing(CompanyClickArea.card, position, scene)
    clickCard({ context, feed: this.data, keyboard: 0, position, abandonPing: true })
  }

  pressPing(area: number, position?: number, tab?: string) {
    const { id: feed_id, request_id } = this.data
    trackEvent(EVENT_NAMES.FEED_CLICK, { feed_id, request_id, position, tab, action: 'click', area })
  }

  /** Nobody is told of a ready-made comment: the card is no post. */
  protected override tellComment() {}

  private open(target: string | undefined, area: number, position?: number) {
    if (!target) return
    this.pressPing(area, position)
    openSchema('', target)
  }
}
