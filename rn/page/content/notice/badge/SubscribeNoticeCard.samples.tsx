/*
 * Shows the card without a cross, with one, and with a text long enough to wrap.
 */
import { samplesOf } from '@/components/sample/Samples'
import { SubscribeNoticeCard } from '@/page/content/notice/badge/SubscribeNoticeCard'

const onSubscribe = () => {}

export default samplesOf(SubscribeNoticeCard, {
  平常: { onSubscribe },
  可以关闭: { onSubscribe, showClose: true },
  很长的邀请: {
    onSubscribe,
    showClose: true,
    text: '同事发了新帖、有人回复了你、你关注的公司开始招人，这些消息都可以第一时间送到你的手机上',
  },
})
