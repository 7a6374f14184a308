/*
 * Shows the centred notice with no tip, with a short one, and with one that tries the single line.
 */
import { EmptyTitleTip } from '@/components/empty/EmptyTitleTip'
import { samplesOf } from '@/components/sample/Samples'

const words = { title: '暂无可查看的访客', subTitle: '多参与讨论，让更多人看到你' }

export default samplesOf(EmptyTitleTip, {
  平常: words,
  提示: { ...words, tip: '访客记录保留 90 天' },
  长提示: { ...words, tip: '访客记录保留 90 天，开通会员后可以查看全部访客和他们的来源' },
})
