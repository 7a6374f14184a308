/*
 * Draws a touchable for subscribing to a tag, in a look that the caller renders. It holds no state
 * of its own: favorite_id says whether the tag is subscribed, and from it come the label and the
 * action in both records. A press is recorded first and then handed to onPress, so label and
 * action turn only once the caller passes another favorite_id.
 */
import { type ReactNode, useEffect } from 'react'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { ping } from '@/core/tracking/ping'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'

interface Props extends Pick<NetworkTag, 'tag_text' | 'tag_type' | 'query_param'> {
  favorite_id?: number
  variant?: string
  onPress: () => void
  renderDefaultButton: () => ReactNode
  renderIconWhiteButton: () => ReactNode
  renderIconTransparentButton: () => ReactNode
}

const event = 'network_tag_detail.top.subscribe'

/** What subscribes to a tag, in one of three looks. Its records say what a press does. */
export function TagSubscribeButton({ favorite_id = 0, variant, tag_text, tag_type, query_param, ...button }: Props) {
  const isSubscribed = favorite_id > 0
  // With favorite_id 2 a press would end the subscription, so action is 0; without a number it is
  // 1.
  const fields = { tag_text, tag_type, query_param, action: isSubscribed ? 0 : 1 }
  // biome-ignore lint/correctness/useExhaustiveDependencies: each state is shown once
  useEffect(() => ping(`${event}.show`, fields), [isSubscribed, tag_text, tag_type, query_param])

  const draw =
    variant === 'icon-white'
      ? button.renderIconWhiteButton
      : variant === 'icon-transparent'
        ? button.renderIconTransparentButton
        : button.renderDefaultButton
  const press = () => {
    ping(`${event}.click`, fields)
    button.onPress()
  }
  return (
    <KTTouchableOpacity
      accessibilityLabel={isSubscribed ? '已订阅' : '订阅'}
      activeOpacity={0.7}
      hitSlop={6}
      pressThrottle={500}
      onPress={press}
    >
      {draw()}
    </KTTouchableOpacity>
  )
}
