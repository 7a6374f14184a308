/*
 * Provides one sample of the poster styles, a video card waiting to be played, built from the same
 * background and play icon that noviceVideos exports.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { CARD_BG, PLAY_ICON } from '@/page/member/activity/noviceVideos'
import { VideoPosterStyles as Video } from '@/styles/member/VideoPosterStyles'

const samples: Samples[] = [
  {
    name: 'VideoPosterStyles',
    states: {
      等待播放: onStage(
        <Video.Main accessibilityLabel="播放视频" style={{ marginHorizontal: 16 }}>
          <Video.Poster source={CARD_BG} style={{ height: 180 }}>
            <Video.PlayLogo source={PLAY_ICON} />
          </Video.Poster>
        </Video.Main>,
      ),
    },
  },
]

export default samples
