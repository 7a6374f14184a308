import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { TextRow } from '@/components/input/TextRow'
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { directChatSent } from '@/core/events/directChatSent'
import { askToLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'
import { sendGreeting } from '@/page/network/chat/directMessages'

const handed = readAs(
  record({
    config: record({
      /** What the member may begin with. */
      template: text,
      today_free_left: number,
      u2: id,
      from: text,
    }),
  }),
)

const besideEdge = { marginHorizontal: 16 }

/** The first words to somebody, written over the page on which the member has found them. */
export default function DirectChatInput() {
  const { req, auth_info } = usePageContext()
  const { template = '', today_free_left = 0, u2, from } = handed(req.data).config ?? {}
  const [greeting, write] = useState(template)
  const sheet = useSheetPage()
  const leave = () => (greeting === template ? sheet.onClose() : askToLeave(sheet.onClose))

  const { isSending, send } = useSending(async () => {
    const { ret, error_msg } = await sendGreeting({ u2, text: greeting.trim(), fr: from }, auth_info.u)
    if (ret !== 1) return toast(error_msg || '发送失败')
    if (u2 !== undefined) directChatSent.send({ uid: u2 })
    toast('发送成功')
    sheet.onClose()
  })
  return (
    <PopupModal {...sheet} title="打个招呼" showTitleLine={false} onClose={leave} footer={null}>
      <TextRow
        title={today_free_left > 0 ? `今天还可以免费沟通${today_free_left}次` : '说说你为什么想认识对方'}
        value={greeting}
        onChangeText={write}
      />
      <Button
        type="button_xl_block_blue_round"
        style={besideEdge}
        disabled={!greeting.trim()}
        sending={isSending}
        onClick={send}
      >
        发送
      </Button>
    </PopupModal>
  )
}
