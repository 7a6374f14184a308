import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import { View } from 'react-native'
import { InlineVideoView } from '@/page/post/video/InlineVideoView'
import { type InlineVideoHandle, useInlineVideo } from '@/page/post/video/useInlineVideo'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props {
  /** The list starts it. */
  ref?: Ref<InlineVideoHandle>
  video: NonNullable<AdRecord['video']>
  /** Of the ad: its video goes on where it stopped. */
  id?: number | string
  size: { width: number; height: number }
}

/** The video of an ad, without sound. A tap belongs to what lies around it. */
export const AdVideo = observer(function AdVideo({ ref, video, id, size }: Props) {
  const { player, view } = useInlineVideo({ ref, video, fid: id === undefined ? undefined : `ad_${id}` })
  return (
    <View ref={view} collapsable={false} style={size}>
      <InlineVideoView player={player} video={video} />
    </View>
  )
})
