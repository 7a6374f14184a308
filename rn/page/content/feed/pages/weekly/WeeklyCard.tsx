import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { TapListener } from '@/core/exposure/TapListener'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'

interface Props {
  dataStore: FeedCardStore
  idx: number
  itemProps?: object
  /** Hears of each tap on the card, whatever that does. */
  onClickCardAnyWhere: () => void
}

const { Card } = makeParts(tokens => ({
  Card: view({ marginHorizontal: 12, borderRadius: 12, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
}))

/** A piece of news in the weekly report. */
export const WeeklyCard = ({ dataStore, idx, itemProps, onClickCardAnyWhere }: Props) => (
  <TapListener onTap={onClickCardAnyWhere}>
    <Card>
      <FeedCardHost {...itemProps} dataStore={dataStore} idx={idx} />
    </Card>
  </TapListener>
)
