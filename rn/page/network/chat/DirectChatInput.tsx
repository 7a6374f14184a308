/*
 * Shows the greeting sheet as a page of its own, filled from the config that handleDirectChat
 * hands over on opening. The words go from the sheet to send and on to the server; only a reply
 * with ret 1 is broadcast and closes the sheet.
 */
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { directChatSent } from '@/core/events/directChatSent'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'
import { sendGreeting } from '@/page/network/chat/directMessages'
import { GreetingSheet } from '@/page/network/chat/GreetingSheet'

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

/** The first words to somebody, written over the page on which the member has found them. */
export default function DirectChatInput() {
  const { req, auth_info } = usePageContext()
  // Without a config the page still renders: the template stays undefined and the count falls to
  // 0, so the hint asks for a reason instead of naming free greetings.
  const { template, today_free_left = 0, u2, from } = handed(req.data).config ?? {}
  const sheet = useSheetPage()

  const send = async (greeting: string) => {
    const { ret, error_msg } = await sendGreeting({ u2, text: greeting, fr: from }, auth_info.u)
    // Leaving before onClose keeps the sheet and the typed words, so the member can change them
    // and send again.
    if (ret !== 1) return toast(error_msg || '发送失败')
    if (u2 !== undefined) directChatSent.send({ uid: u2 })
    toast('发送成功')
    sheet.onClose()
  }
  return (
    <GreetingSheet
      {...sheet}
      template={template}
      hint={today_free_left > 0 ? `今天还可以免费沟通${today_free_left}次` : '说说你为什么想认识对方'}
      onSend={send}
    />
  )
}
