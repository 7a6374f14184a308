/*
 * Draws the picture cards of a circle: one that can be closed, and one whose pictures take turns.
 * Both read their pictures from the feed data through a record and hand them to `Banners`, which
 * reports the showing and opens the target of a tapped picture. Closing leaves a date in storage,
 * which is read on the next visit, and sends a broadcast about the card.
 */
import dayjs from 'dayjs'
import { type ReactNode, use, useEffect, useState } from 'react'
import { BannerCarousel } from '@/components/carousel/BannerCarousel'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { getDate, setDate } from '@/core/storage/memberMarks'
import { batchpingback } from '@/core/tracking/pingUrls'
import { CardPlaceContext, type CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { gossipItemRemoved } from '@/page/content/gossip/gossipRemoved'

/**
 * `image` is named as the field a banner needs, so `Banners` can count on it, while the title and
 * the target may be missing.
 */
const banner = record({ image: text, title: text, target: text }, 'image')
const carousel = record({ banners: listOf(banner), show_ping: listOf(text) })

const { Frame, Close } = makeParts(() => ({
  Frame: view({}),
  // On a picture, in both themes.
  Close: touchable({
    position: 'absolute',
    top: 6,
    right: 18,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  }),
}))

interface BannersProps {
  banners: readonly (Shaped<typeof banner> & { image: string })[]
  /** Of its records. */
  event: string
  /** Addresses to tell that it was seen. */
  show_ping?: readonly string[]
  /**
   * Comes after the pictures and so lies over them; without pictures it is not drawn either.
   */
  children?: ReactNode
}

function Banners({ banners, event, show_ping, children }: BannersProps) {
  const context = usePageContext()
  // The circle's number if there is one, otherwise `webcid`. The default steps in for undefined
  // only.
  const { webcid, general_circle_id: circle_id = webcid, page_config } = use(CardPlaceContext)
  // Has to stay below the hooks. With no pictures the tracker is not mounted, so no showing is
  // reported and no address is told.
  if (banners.length === 0) return null
  return (
    <Frame>
      <ExposureTracker
        event={event}
        extra={{ circle_id, page_config }}
        onShow={() => batchpingback(show_ping, context)}
        wrap
        accessibilityRole="none"
      >
        <BannerCarousel banners={banners} onPress={({ target }) => openSchemaThrottle(context, target)} />
      </ExposureTracker>
      {children}
    </Frame>
  )
}

/** A picture that leads somewhere. Once closed, it stays away for the day. */
export function CircleBanner({ feedData }: CircleCardProps) {
  const { auth_info } = usePageContext()
  const { webcid, general_circle_id = webcid } = use(CardPlaceContext)
  // For circle 12 and member 34 this is 'circle_banner_12_34', so closing it in one circle, or by
  // one member, leaves the others alone.
  const key = `circle_banner_${general_circle_id}_${auth_info.u}`
  // Begins as false, or a banner closed earlier today would flash up until the storage has
  // answered.
  const [isOffered, setOffered] = useState(false)
  // Calendar days are compared, not 24 hours: closed at 23:50, the banner is offered again at
  // 00:10 when the card is next mounted. Without a date it was not closed yet.
  useEffect(() => {
    getDate(key).then(closed => setOffered(!closed || !dayjs().isSame(closed, 'day')))
  }, [key])
  const own = isOffered && banner(feedData)
  // The date covers later visits; the broadcast is for whoever holds the card now, and it names
  // the kind of card, not a single one.
  const close = () => {
    setDate(key)
    gossipItemRemoved.send({ card_type: 'circle_banner' })
  }
  return (
    <Banners banners={own ? [own] : []} event="gossip_circle.banner">
      <Close accessibilityLabel="关闭" hitSlop={10} onPress={close}>
        <IconPicture kind="close" size={8} color="white" />
      </Close>
    </Banners>
  )
}

/** Several pictures that take turns, or the card's own. */
export function TopBannerCarousel({ feedData }: CircleCardProps) {
  // A card that does not fit the record gives an empty list, which leaves the choice to its own
  // picture.
  const { banners = [], show_ping } = carousel(feedData) ?? {}
  // Used only when the list is empty: a card with two banners and a picture of its own shows the
  // two. With neither, nothing is drawn.
  const own = banner(feedData)
  return (
    <Banners
      banners={banners.length > 0 || !own ? banners : [own]}
      event="gossip_circle.top_banner"
      show_ping={show_ping}
    />
  )
}
