/*
 * Handles the tap that leads from a theme to the page for adding something to it. The tap is
 * recorded first, so refused taps are counted too; then the publish type of the place is checked,
 * and last the gate from useIfAllowed gets the opening of the page as a callback.
 */
import { toast } from '@/core/message/toast'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

interface Place {
  webcid: GossipId
  /** 2: the member may add. */
  publishType: number
  page_name: string
  fr: string
}

export const mayNotAdd = '仅在职状态确认员工可使用此功能'

/** Opens the page on which a member adds a post to score under a theme. */
export function useAddObject() {
  const context = usePageContext()
  const ifAllowed = useIfAllowed()

  return useTapOnce(({ id, title, pics: [cover] = [] }: Gossip, { webcid, publishType, page_name, fr }: Place) => {
    trackEvent('creat_rate_object_btn_click', {
      circle_id: webcid,
      circle_type: 5,
      rate_theme_gid: id,
      page_name,
    })
    if (publishType !== 2) return toast(mayNotAdd)
    // The first picture alone goes along, as JSON text, because it travels as a route field.
    // Without pictures that text is '{}'.
    const subjectCover = JSON.stringify(cover ?? {})
    const open = () =>
      openRNPage(context, 'ScoringObjectPublish', { subjectId: id, subjectTitle: title, subjectCover, webcid, fr })
    ifAllowed(open)()
  })
}
