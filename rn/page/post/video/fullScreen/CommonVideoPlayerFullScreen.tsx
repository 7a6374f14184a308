/*
 * Ties a full-screen video store to the life of its page. The store is built once from the page's
 * data and the time already played; an effect then opens it and passes on the page's pauses and
 * returns. On leaving, the store is closed first and its last time is then logged and told to
 * other players.
 */
import { useEffect, useState } from 'react'
import { linkFields } from '@/core/config/routeFields'
import { setStausBar } from '@/core/device/setStausBar'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { FullScreenVideoStore } from '@/page/post/video/fullScreen/FullScreenVideoStore'
import { FullScreenVideoView } from '@/page/post/video/fullScreen/FullScreenVideoView'
import { getOpenedVideo } from '@/page/post/video/openFullScreenVideo'
import { playedTimes } from '@/page/post/video/playedTimes'
import { playTimeChanged } from '@/page/post/video/playTimeChanged'
import { videoRecord } from '@/page/record/gossip/VideoRecord'

const route = record({ fid: text })

/** The video of a post, on the whole screen. It goes on where the card stopped, and the card where it stops. */
export default function CommonVideoPlayerFullScreen() {
  const { react_id, req } = usePageContext()
  const { fid } = useRoute(route)
  const [store] = useState(() => {
    // The data handed to the page comes first, then the video remembered for the same `fid`, then
    // the fields of the link. With an empty record the store starts in its error state.
    const video = videoRecord(req.data) ?? getOpenedVideo(fid) ?? videoRecord(linkFields(req)) ?? {}
    return new FullScreenVideoStore(video, playedTimes.get(fid))
  })

  useEffect(() => {
    setStausBar(react_id, false)
    store.open()
    const { onHostPause, onHostResume } = store
    const listener = addLifeCycleListener({ react_id, onHostPause, onHostResume })
    return () => {
      listener.remove()
      store.close()
      const { currentTime, playFromBeginning, videoUrl: url } = store
      // The log gets whole seconds and the message below gets milliseconds: 12.7 gives 12000 here
      // and 12700 there. After the end the message says 0, so that the next player starts anew,
      // while the log keeps the time reached.
      logV2(react_id, 'FEED_VIDEO_TIME', { fid, time: Math.floor(currentTime) * 1000 })
      if (fid) playTimeChanged.send({ fid, time: playFromBeginning ? 0 : Math.round(currentTime * 1000), url })
    }
  }, [store, react_id, fid])

  return <FullScreenVideoView store={store} />
}
