import { CompactFollowParts } from '@/components/button/CompactFollowParts'

interface Props {
  followed: boolean
  onPress: () => void
}

const { Box, Label } = CompactFollowParts

/** How a follow button looks. `FollowButtonView` also asks, and keeps the state. */
export const FollowPill = ({ followed, onPress }: Props) => (
  <Box followed={followed} hitSlop={6} onPress={onPress}>
    <Label followed={followed}>{followed ? '已关注' : '关注'}</Label>
  </Box>
)
