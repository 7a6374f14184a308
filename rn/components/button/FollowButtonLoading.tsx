import { FollowButtonParts, type FollowTheme } from '@/components/button/FollowButtonParts'
import { StatusLoader } from '@/components/loader/StatusLoader'

interface Props {
  followed?: boolean
  theme?: FollowTheme
}

const { FollowButton } = FollowButtonParts

const small = { width: 14, height: 14 }

/** For callers who name it: the same button while its request runs. `FollowButtonView` shows that by itself. */
export function FollowButtonLoading({ followed, theme }: Props) {
  return (
    <FollowButton disabled aria-busy accessibilityLabel={followed ? '取消关注中' : '关注中'} theme={theme}>
      <StatusLoader status="fetching" loadingText="" imageStyle={small} />
    </FollowButton>
  )
}
