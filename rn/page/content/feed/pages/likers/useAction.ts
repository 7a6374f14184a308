import { useState } from 'react'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { FeedLiker } from '@/page/content/feed/pages/likers/getListApi'

export interface LikerProps extends Partial<FeedLiker> {
  /** In the place of the member's profile. */
  onItemPress?: () => void
}

const highlight = 48

/** The words by which the reader knows the member. */
export const labelsOf = ({ tags }: Pick<LikerProps, 'tags'>) =>
  typeof tags === 'string' ? [tags].filter(Boolean) : (tags ?? []).flatMap(({ label }) => label ?? [])

/** What a liker's card tells and does. */
export function useAction(liker: LikerProps) {
  const [disableInView, setDisableInView] = useState(false)
  const onItemPress = useTapOnce(() => {
    const { id, card, lightdata, active_text, showcase, inProfileLcpAb, onItemPress } = liker
    ping({
      event_name: 'feed_detail.single_liker.click',
      dst_uid: id,
      label_relation: labelsOf(liker),
      label_active: active_text ? 1 : 0,
      label_light: lightdata?.some(({ lightid }) => lightid === highlight) ? 1 : 0,
      window: showcase?.tag_text ? 1 : 0,
    })
    if (onItemPress) onItemPress()
    else
      open_contact_detail({
        uid: card?.id,
        query: { trackable_token: card?.trackable_token },
        uinfo: inProfileLcpAb ? card : {},
      })
  })

  return {
    /** It has been seen, and need not tell so again. */
    disableInView,
    handleInView(isVisible: boolean) {
      if (isVisible) setDisableInView(true)
    },
    onItemPress,
  }
}
