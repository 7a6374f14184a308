/*
 * Wraps a profile card in a watched view and reports through ProfileFeedCard.pingFeedShow when
 * that view is seen.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { RenderGuard } from '@/components/page/RenderGuard'
import { useInView } from '@/core/exposure/useInView'
import { ProfileFeedCard } from '@/page/content/feed/pages/profile/ProfileFeedCard'

/** A post among the modules of a profile. It says once that it was seen. */
export function PostPreview(card: ComponentProps<typeof ProfileFeedCard>) {
  const { feedData, position = 0 } = card
  // The key falls back from id to uuid to hash: a post with nothing but the hash h1 is remembered
  // as profile_post_h1.
  const view = useInView({
    once: true,
    memory: `profile_post_${feedData.id ?? feedData.uuid ?? feedData.hash}`,
    onShow: () => ProfileFeedCard.pingFeedShow(feedData, position),
  })
  return (
    <View ref={view}>
      <RenderGuard name="profileFeed_style46" data={feedData}>
        <ProfileFeedCard {...card} position={position} />
      </RenderGuard>
    </View>
  )
}
