/*
 * Lists sample cases for three video components, with records taken from `sampleVideos`. Each case
 * has its own `fid`; since `playedTimes` is keyed by it, one sample's position can't be taken for
 * another's.
 */
import { samplesOf } from '@/components/sample/Samples'
import { FeedVideoBox } from '@/page/post/video/FeedVideoBox'
import { FeedVideoPlayer } from '@/page/post/video/FeedVideoPlayer'
import { FeedVideoView } from '@/page/post/video/FeedVideoView'
import { sampleVideos } from '@/page/post/video/sampleVideos'

const { wide, tall, square, withoutPicture, broken } = sampleVideos

/**
 * The player case with 4 by 3 overrides the proportions of `square`: `getPlayerSize` makes 200 by
 * 150 of it, because `width` and `height` go before `w` and `h`.
 */
export default [
  samplesOf(FeedVideoView, {
    横向: { data: wide, list_width: 343, fid: 'sample1' },
    竖向: { data: tall, list_width: 343, fid: 'sample2' },
    方形: { data: tall, list_width: 343, fid: 'sample3', simple_ratio: true },
    没有封面: { data: withoutPicture, list_width: 240, fid: 'sample4' },
    放不出来: { data: broken, list_width: 240, fid: 'sample5' },
  }),
  samplesOf(FeedVideoPlayer, {
    点开全屏: { videoData: wide, fid: 'sample6', supportPlayVideo: true },
    给了比例: {
      videoData: { ...square, width: 4, height: 3 },
      playerWidth: 200,
      fid: 'sample7',
      supportPlayVideo: true,
    },
  }),
  samplesOf(FeedVideoBox, {
    放完为止: { data: square, width: 160, height: 160, fid: 'sample8', supportPlayVideo: true },
  }),
]
