/*
 * Draws a bar with one sentence and a button to close it, or nothing at all. The server's flag and
 * the mark stored for the member both have a say, and both go by the key
 * `SP_ATTENTIPN_PAGE_TIP_LUMET`.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { SP_ATTENTIPN_PAGE_TIP_LUMET } from '@/page/network/attention/followOptions'
import { useAttentionTip } from '@/page/network/attention/useAttentionTip'
import { useFetchShowSPAttentionTip } from '@/page/network/attention/useFetchShowSPAttentionTip'

const { Bar, Words, Close } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', alignItems: 'center', paddingLeft: 16, backgroundColor: tokens['common-blue-bg'] }),
  Words: text({ flex: 1, paddingVertical: 10, fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
  Close: touchable({ padding: 14 }),
}))

/** Says what the page is for, until the member has read it. */
export function AttentionTip() {
  const { tokens } = useTheme()
  // Until the stored mark has been read, the tip counts as read, so it does not flash up for those
  // who closed it before.
  const { isShown, close } = useAttentionTip(SP_ATTENTIPN_PAGE_TIP_LUMET, useFetchShowSPAttentionTip())
  if (!isShown) return null
  return (
    <Bar>
      <Words>他们上线、换工作或发布新帖子时，你会第一时间收到提醒</Words>
      <Close accessibilityLabel="关闭提示" onPress={close}>
        <IconPicture kind="close" size={10} color={tokens['common-blue']} />
      </Close>
    </Bar>
  )
}
