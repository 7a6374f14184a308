import { FollowButtonLoading } from '@/components/button/FollowButtonLoading'
import { FollowButtonParts } from '@/components/button/FollowButtonParts'
import type { Samples } from '@/components/sample/Samples'
import plus from '@/resource/kit/icon/plus.png'

const { FollowButton, FollowIcon, FollowLabel } = FollowButtonParts

const samples: Samples = {
  name: 'FollowButtonParts',
  alsoCalled: ['FollowButtonLoading'],
  inline: true,
  states: {
    关注: (
      <FollowButton style={{ backgroundColor: '#0052FF' }}>
        <FollowIcon source={plus} tintColor="white" />
        <FollowLabel style={{ color: 'white' }}>关注</FollowLabel>
      </FollowButton>
    ),
    已关注: (
      <FollowButton style={{ backgroundColor: '#8882' }}>
        <FollowLabel style={{ color: '#8A8D99' }}>已关注</FollowLabel>
      </FollowButton>
    ),
    关注中: <FollowButtonLoading theme={{ bgColor: '#E6EEFF' }} />,
  },
}
export default samples
