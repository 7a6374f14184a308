import { useState } from 'react'
import { BlueTipParts } from '@/components/overlay/BlueTipParts'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import followAction from '@/page/profile/action/followAction'

interface Props {
  top?: number
  right?: number
  /** Where the arrow stands, from the bubble's left. */
  arrowLeft?: number
  /** Whom to follow. */
  cube_user_id: number | string
  /** The page, in the records. */
  scenPage?: string
}

const { TipsView, TipsTxtWrapper, TipsText, TipsArrowUpView } = BlueTipParts
const atBothEnds = { paddingRight: 12 }

/** Invites the member to follow somebody. A tap does it. */
export function FollowGuideBubble({ top, right, arrowLeft, cube_user_id: uid2, scenPage }: Props) {
  const [isDone, setDone] = useState(false)
  if (isDone) return null
  const follow = async () => {
    contact_detail_new_ping({ event_name: 'follow_guide_bubble_click', uid2, scenPage })
    setDone(await followAction({ is_follow: false, uid2 }))
  }
  return (
    <TipsView pressThrottle={1000} onPress={follow} style={{ top, right }}>
      <TipsArrowUpView style={{ marginLeft: arrowLeft }} />
      <TipsTxtWrapper>
        <TipsText style={atBothEnds}>关注TA，第一时间看到新动态</TipsText>
      </TipsTxtWrapper>
    </TipsView>
  )
}
