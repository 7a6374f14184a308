import { delay } from 'es-toolkit'
import { useRef, useState } from 'react'
import { directChatSent } from '@/core/events/directChatSent'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { GreetingSheet } from '@/page/network/chat/GreetingSheet'
import { getDirectChatData } from '@/page/network/chat/getDirectChatData'
import { openMessageBox } from '@/page/recruit/contact/openTalentChat'
import { getDirectChatTemplate, sendDirectChat } from '@/page/recruit/slide/slideApi'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

interface Opened {
  talent: TalentItem
  visible: boolean
  template?: string
  /** How many chats can begin for free today. */
  left?: number
}

/** Nobody waits longer for a template. */
const patience = 500

/**
 * The first words to a talent, in a sheet over the page; a chat that has begun goes on instead. `onSent` runs once the server
 * has them.
 */
export function useGreeting(fr: string, onSent: (talent: TalentItem) => void) {
  const context = usePageContext()
  const { u } = context.auth_info
  const [opened, setOpened] = useState<Opened>()
  const tapped = useRef<TalentItem>(undefined)

  const greet = (talent: TalentItem) => {
    tapped.current = talent
    if (talent.recent_dc_chat !== 1) return openSheet(talent)
    openMessageBox(context, { id: talent.uid, fr })
  }
  const openSheet = (talent: TalentItem) =>
    openAfterAsking(`greeting for ${talent.uid}`, async () => {
      const asked = Promise.all([getDirectChatData({ u, u2: talent.uid }), getDirectChatTemplate(u)]).then(
        ([data, template]) => ({ template, left: data.recruiter_dc_info?.today_free_left }),
        () => ({}),
      )
      const known = await Promise.race([asked, delay(patience)])
      // The recruiter has gone on to somebody else.
      if (tapped.current !== talent) return
      const own: Opened = { talent, visible: true, ...known }
      setOpened(own)
      // What comes late is for this opening alone.
      if (!known) void asked.then(late => setOpened(opened => (opened === own ? { ...own, ...late } : opened)))
    })

  const close = () => setOpened(opened => opened && { ...opened, visible: false })
  const send = async (talent: TalentItem, greet_text: string) => {
    const { uid: u2, ejid } = talent
    const sent = sendDirectChat({ ejid, fr, u2, greet_text })
    const { ret, error_msg } = await showProgressUntil('请求中...', sent)
    if (ret !== 1) return toast(error_msg || '发送失败')
    close()
    directChatSent.send({ uid: u2 })
    toast('发送成功，可在消息中继续沟通')
    onSent(talent)
  }
  const { talent, visible, template, left = 0 } = opened ?? {}
  const sheet = talent ? (
    <GreetingSheet
      // What was written to somebody else does not come along.
      key={talent.uid}
      visible={visible}
      template={template}
      hint={`写给${talent.name || '对方'}${left > 0 ? `，今天还可以免费沟通${left}次` : ''}`}
      onSend={text => send(talent, text)}
      onClose={close}
      // Another one may have opened while it sank away.
      onDismiss={() => setOpened(opened => (opened?.visible ? opened : undefined))}
    />
  ) : null
  return { greet, sheet }
}
