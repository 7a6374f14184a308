import { CompactFollowParts } from '@/components/button/CompactFollowParts'
import { LoadingIcon } from '@/components/loader/LoadingIcon'

interface Props {
  followed: boolean
  /** The server is asked for the other state. */
  isAsking?: boolean
  onPress: () => void
}

const { Box, Label } = CompactFollowParts

/** How a follow button looks. `FollowButtonView` also asks, and keeps the state. */
export function FollowPill({ followed, isAsking, onPress }: Props) {
  const word = followed ? '已关注' : '关注'
  return (
    <Box followed={followed} accessibilityLabel={word} aria-busy={isAsking} hitSlop={6} onPress={onPress}>
      {isAsking ? (
        <LoadingIcon tintColor={followed ? undefined : 'white'} />
      ) : (
        <Label followed={followed}>{word}</Label>
      )}
    </Box>
  )
}
