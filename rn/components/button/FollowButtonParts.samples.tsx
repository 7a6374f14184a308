/*
 * Shows the follow button built from its parts in colours that the caller gives, and its loading
 * form.
 */
import { FollowButtonLoading } from '@/components/button/FollowButtonLoading'
import { FollowButtonParts } from '@/components/button/FollowButtonParts'
import type { Samples } from '@/components/sample/Samples'
import plus from '@/resource/kit/icon/plus.png'

/**
 * The parts don't pass colours on to each other: button and label each take a `theme`, and the
 * icon a tint.
 */
const { FollowButton, FollowIcon, FollowLabel } = FollowButtonParts

/**
 * One set for both states: `bgColor` is the ground of the button that calls to follow,
 * `opacityBgColor` the one for `is_me`.
 */
const skin = { color: 'white', bgColor: '#0052FF', opacityBgColor: '#EEEFF7' }

const samples: Samples = {
  name: 'FollowButtonParts',
  alsoCalled: ['FollowButtonLoading'],
  inline: true,
  states: {
    关注: (
      <FollowButton theme={skin}>
        <FollowIcon source={plus} tintColor="white" />
        <FollowLabel theme={skin}>关注</FollowLabel>
      </FollowButton>
    ),
    已关注: (
      <FollowButton theme={skin} is_me>
        <FollowLabel theme={{ color: '#5C6068' }}>已关注</FollowLabel>
      </FollowButton>
    ),
    关注中: <FollowButtonLoading theme={{ bgColor: '#E6EEFF' }} />,
  },
}
export default samples
