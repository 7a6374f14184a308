import type { StyleProp, ViewStyle } from 'react-native'
import { getCommentIcon } from '@/page/person/skins'
import { ContactEmptyBlockHintV6 } from '@/page/profile/frame/ContactEmptyBlockHintV6'
import { useAddReview } from '@/page/profile/review/useAddReview'

/** Invites a visitor to write a review. */
export const AddReviewHint = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ContactEmptyBlockHintV6 text="我要点评" icon={getCommentIcon()} onPress={useAddReview()} style={style} />
)
