/*
 * Tells the member that a membership unlocks the hidden people, and leads to the member centre. It
 * comes in two sizes with the same content, one for the end of a list and one to stand below it.
 * The tag type serves only to name the source of the visit: "ai_tag" gives
 * network_tag_page_ai_tag_btm.
 */
import { useState } from 'react'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'
import { compactMemberGuideParts, memberGuideParts } from '@/page/network/tag/memberGuideParts'
import hidden1 from '@/resource/network/tag/hidden1.png'
import hidden2 from '@/resource/network/tag/hidden2.png'
import hidden3 from '@/resource/network/tag/hidden3.png'

interface Props {
  tagType?: string
  /** It stands below the list, not at its end. */
  isCompact?: boolean
}

const IMG_ARR = [hidden1, hidden2, hidden3]

/** Says what opens the people whom the member may not see yet. */
export function TagMemberLockLayer({ tagType = '', isCompact }: Props) {
  // Drawn by lot once, in the initial state, so the picture does not change at each render.
  // Math.random stays below 1, so the index stays within the array: 0.7 times 3 is 2.1, which
  // gives index 2, the last picture.
  const [picture] = useState(() => IMG_ARR[Math.floor(Math.random() * IMG_ARR.length)])
  // Both sets must offer parts of the same names, since the layout below is written once for the
  // two.
  const parts = isCompact ? compactMemberGuideParts : memberGuideParts
  const { MemberGuideContainer, MemberGuideContent, MemberGuideImage, MemberGuideText } = parts
  const { MemberGuideButton, MemberGuideButtonText } = parts

  return (
    <MemberGuideContainer>
      <MemberGuideContent>
        <MemberGuideImage source={picture} />
        <MemberGuideText>开通会员，解锁全部人脉</MemberGuideText>
      </MemberGuideContent>
      <ExposureTracker event="bottom.lock_layer" once>
        <MemberGuideButton
          activeOpacity={0.8}
          pressThrottle={500}
          onPress={() => openMemberCentre(`network_tag_page_${tagType}_btm`)}
        >
          <MemberGuideButtonText>限时特惠体验</MemberGuideButtonText>
        </MemberGuideButton>
      </ExposureTracker>
    </MemberGuideContainer>
  )
}
