import { FollowButtonParts } from '@/components/button/FollowButtonParts'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  followed?: boolean
  theme?: { bgColor?: string }
}

const { FollowButton } = FollowButtonParts

const small = { width: 14, height: 14 }

/** For callers who name it: the same button while its request runs. `FollowButtonView` shows that by itself. */
export function FollowButtonLoading({ followed, theme = {} }: Props) {
  const { tokens } = useTheme()
  return (
    <FollowButton
      disabled
      aria-busy
      accessibilityLabel={followed ? '取消关注中' : '关注中'}
      style={{ backgroundColor: theme.bgColor ?? tokens['bg-card'] }}
    >
      <StatusLoader status="fetching" loadingText="" imageStyle={small} />
    </FollowButton>
  )
}
