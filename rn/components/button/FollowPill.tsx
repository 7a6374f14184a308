import { CompactFollowParts } from '@/components/button/CompactFollowParts'
import { LoadingIcon } from '@/components/loader/LoadingIcon'

/** Of the button that calls to follow, where it is not the app's blue. */
export interface FollowPillColours {
  btnContentColor?: string
  btnTextColor?: string
}

interface Props extends FollowPillColours {
  followed: boolean
  /** The server is asked for the other state. */
  isAsking?: boolean
  onPress: () => void
}

const { Box, Label } = CompactFollowParts

/** How a follow button looks. `FollowButtonView` also asks, and keeps the state. */
export function FollowPill({ followed, isAsking, onPress, btnContentColor, btnTextColor }: Props) {
  const word = followed ? '已关注' : '关注'
  const ground = !followed && btnContentColor ? { backgroundColor: btnContentColor } : undefined
  const ink = !followed && btnTextColor ? { color: btnTextColor } : undefined
  return (
    <Box
      style={ground}
      followed={followed}
      accessibilityLabel={word}
      aria-busy={isAsking}
      hitSlop={6}
      onPress={onPress}
    >
      {isAsking ? (
        <LoadingIcon tintColor={followed ? undefined : (btnTextColor ?? 'white')} />
      ) : (
        <Label style={ink} followed={followed}>
          {word}
        </Label>
      )}
    </Box>
  )
}
