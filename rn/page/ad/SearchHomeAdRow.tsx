/*
 * Shows an advertiser's word as a chip and reports its show and its clicks. Coming into view leads
 * through `ExposureTracker` to `show`, which marks the record, while a press runs `open`, which
 * reports first and then navigates.
 */
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { TagChip } from '@/components/tag/TagChip'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { AdTrackEvent, handleAdPing } from '@/page/ad/handleAdPing'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props {
  ad?: AdRecord
}

const { Row, Chip } = makeParts(() => ({
  Row: view({ flexDirection: 'row', marginTop: vwv(24) }),
  Chip: touchable({ flexShrink: 1 }),
}))

const white = { backgroundColor: '#FFFFFF' }

/** A word of an advertiser under the search field. */
export function SearchHomeAdRow({ ad }: Props) {
  const context = usePageContext()
  const { isDark } = useTheme()
  // Stands after the hooks, whose order must not change. Without `desc` no tracker is mounted, so
  // no show is told either.
  if (!ad?.desc) return null

  const { desc, icon, track_list, expire_time, landing_url } = ad
  const show = () => {
    // The mark lies on the record and not in the component, so mounting the row again with the
    // same record sends no second show.
    if (ad.isShown) return
    ad.isShown = true
    handleAdPing(AdTrackEvent.show, track_list, expire_time)
  }
  // Clicks have no such mark: each press that gets here is logged and pinged. The page opens
  // whatever `expire_time` says.
  const open = () => {
    logV2(context, 'search_homepage_ad_click', { show_text: desc, action: 1 })
    handleAdPing(AdTrackEvent.click, track_list, expire_time)
    openSchemaThrottle(context, landing_url)
  }
  return (
    <ExposureTracker once wrap exposure={false} click={false} onShow={show}>
      <Row>
        <Chip activeOpacity={0.6} pressThrottle={500} onPress={open}>
          <TagChip icon={icon} deletable={false} style={isDark ? undefined : white}>
            {desc}
          </TagChip>
        </Chip>
      </Row>
    </ExposureTracker>
  )
}
