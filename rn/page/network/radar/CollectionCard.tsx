/*
 * Draws a radar item that stands for several people as one card, with its title, a description of
 * two lines at most and a few faces. A tap opens the item's `url`, and the tracker around the card
 * gets the item's type and id with the tab's text.
 */
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { RadarItem } from '@/page/network/radar/RadarItem'
import { radarCardParts } from '@/page/network/radar/radarCardParts'

interface Props {
  item: RadarItem
  tab_text?: string
  exposure_key?: string
}

const { Card, Lines, Title, Words } = radarCardParts

/** Several people at once, such as new colleagues. */
export function CollectionCard({ item, tab_text, exposure_key }: Props) {
  const page = usePageContext()
  // `avatars` may be missing, and the default keeps `slice` from failing. Of five faces the first
  // three are shown.
  const { type, radar_id, title, desc, avatars = [], url } = item
  return (
    <ExposureTracker event="radar.collection" extra={{ type, radar_id, tab_text }} exposureKey={exposure_key} once>
      <Card
        accessibilityRole="link"
        activeOpacity={0.8}
        pressThrottle={500}
        onPress={() => openSchemaThrottle(page, url)}
      >
        <Lines>
          <Title numberOfLines={1}>{title}</Title>
          {desc ? <Words numberOfLines={2}>{desc}</Words> : null}
        </Lines>
        <AvatarStack avatars={avatars.slice(0, 3)} defaultAvatar="" />
      </Card>
    </ExposureTracker>
  )
}
