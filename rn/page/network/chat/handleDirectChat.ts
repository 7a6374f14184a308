import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { getDirectChatData } from '@/page/network/chat/getDirectChatData'
import { getDirectChatSource } from '@/page/network/chat/getDirectChatSource'

interface Chat {
  /** The member. */
  u?: number | string
  /** Whom they write to. */
  u2?: number | string
  react_id?: string
  from?: string
}

/** Opens the input for a first greeting. Who has heard from as many strangers as they want today is left alone. */
export async function handleDirectChat({ u = 0, u2 = 0, react_id = '', from = '' }: Chat) {
  try {
    const { greet, can_dc_chat, recruiter_dc_info } = await showProgressWhenSlow(getDirectChatData({ u, u2 }))
    if (can_dc_chat !== 1) {
      toast('已达到对方设置的每日联系上限')
      return
    }
    const config = {
      template: greet?.last_greet || greet?.templates?.[0]?.content || '',
      today_free_left: recruiter_dc_info?.today_free_left ?? 0,
      u2,
      from: getDirectChatSource(from),
    }
    openSchema(react_id, screenRoute('DirectChatInput', { animation_disabled: 1, transparent: 1 }), { config })
  } catch (error) {
    toast_error_handler(error)
  }
}
