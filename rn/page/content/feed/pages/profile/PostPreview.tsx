import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { useInView } from '@/core/exposure/useInView'
import { ProfileFeedCard } from '@/page/content/feed/pages/profile/ProfileFeedCard'

/** A post among the modules of a profile. It says once that it was seen. */
export function PostPreview(card: ComponentProps<typeof ProfileFeedCard>) {
  const { feedData, position = 0 } = card
  const view = useInView({
    once: true,
    memory: `profile_post_${feedData.id ?? feedData.uuid ?? feedData.hash}`,
    onShow: () => ProfileFeedCard.pingFeedShow(feedData, position),
  })
  return (
    <View ref={view}>
      <ProfileFeedCard {...card} position={position} />
    </View>
  )
}
