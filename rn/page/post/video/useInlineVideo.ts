import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import type { View } from 'react-native'
import { useInView } from '@/core/exposure/useInView'
import { useAppState } from '@/core/page/useAppState'
import { InlineVideo } from '@/page/post/video/InlineVideo'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

/** What lists and cards do with a video. */
export interface InlineVideoHandle
  extends Pick<InlineVideo, 'playVideo' | 'pauseVideo' | 'syncPlayTime' | 'addPlayTimeListener'> {
  /** The mounted view, by which a list finds the video's place. */
  getNode: () => View | null
}

interface Options {
  ref?: Ref<InlineVideoHandle>
  video: VideoRecord
  fid?: number | string
}

/** For an observer that draws a video: its player, and the reference that its box takes. */
export function useInlineVideo({ ref, video, fid }: Options) {
  const [player] = useState(() => new InlineVideo())
  // Only one that has a player is watched.
  const view = useInView({ disabled: !player.source, onHide: player.release })

  useEffect(() => player.show({ video, fid }), [player, video, fid])
  useEffect(() => {
    player.addPlayTimeListener()
    return player.close
  }, [player])
  useAppState({
    onAppStateChange(state) {
      player.isPageInFront = state === 'running'
      if (!player.isPageInFront) player.release()
    },
  })
  useImperativeHandle(ref, () => {
    const { playVideo, pauseVideo, syncPlayTime, addPlayTimeListener } = player
    return { playVideo, pauseVideo, syncPlayTime, addPlayTimeListener, getNode: () => view.current }
  }, [player, view])
  return { player, view }
}
