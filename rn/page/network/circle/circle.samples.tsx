/*
 * Lists the looks of the status bar for the samples: importing, imported, and a text too long for
 * its single line.
 */
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { SocialStatusBarView } from '@/page/network/circle/SocialStatusBarView'

/**
 * The view requires both handlers, and in a sample they do nothing.
 */
const taps = { onPress: () => {}, onClose: () => {} }

export default {
  name: 'SocialStatusBarView',
  alsoCalled: ['SocialStatusBar'],
  states: allOnStage({
    正在导入: <SocialStatusBarView {...taps} type="upgrading" />,
    已导入: <SocialStatusBarView {...taps} type="completed" />,
    长文字: (
      <SocialStatusBarView {...taps} type="upgrading" text="正在导入好友圈以外的好友的全部推荐动态，稍后就能看到" />
    ),
  }),
} satisfies Samples
