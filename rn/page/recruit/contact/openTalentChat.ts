import { directChatSent } from '@/core/events/directChatSent'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { tellOldHost } from '@/core/message/tellOldHost'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'
import { err_to_msg } from '@/core/request/RequestError'
import { parse_json_info2 } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import { showDialog, tips } from '@/page/job/tipsDialog'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { ChatLimit } from '@/page/recruit/talent/TalentListContext'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

type Page = Pick<PageContextValue, 'react_id'>

const begun = record({ mid: id, dc_id: id, tips_dialog: tips })
const refused = record({
  data: record({
    dc_limited_code: number,
    dc_limit_dialog: record({ head: text, title: text, content: text, positive_btn: text, negative_btn: text }),
  }),
})

/** The host's chat with a talent. */
export const openMessageBox = (page: Page, query: object) =>
  KeltoNative.open_schema ? openSchema(page, appendParams('vornkelto://messagebox', query)) : tellOldHost()

interface Chat {
  page: Page
  talent: Pick<TalentItem, 'uid' | 'encode_ktid' | 'key'>
  /** The position that it is about. */
  ejid?: string
  /** Where it begins: one of `PingScenes`. */
  fr?: string
  /** How the page of the chat calls that. */
  sourceName?: 'from' | 'fr'
  showLimit: (limit: ChatLimit) => void
  /** The server has agreed: for records. */
  onBegun?: (chat: { mid?: number | string; dc_id?: number | string }) => void
}

/** It takes a paid chat, which the recruiter has to allow. */
const needsConsent = 202

/**
 * Begins a chat with a talent, or goes on with the one that there is. All lists learn that it has begun. Taps in haste
 * begin one.
 */
export const openTalentChat = (chat: Chat, hasConsent = false): Promise<unknown> =>
  openAfterAsking(`${hasConsent ? 'paid ' : ''}chat with ${chat.talent.uid}`, async () => {
    const { page, talent, ejid = '', fr = '', sourceName = 'from', showLimit, onBegun } = chat
    const { uid, encode_ktid = '', key } = talent
    const params = {
      candidate: encode_ktid,
      ejid,
      fr,
      resume_badge_id: key,
      uh_consume_confirmed: hasConsent ? 1 : undefined,
    }
    try {
      const options = { read: parse_json_info2, outlivesPage: true }
      const answer = workbenchGet('sdk/jobs/getDirectChat', params, options).then(readAs(begun))
      const { mid, dc_id, tips_dialog } = await showProgressWithDefaultTips(answer)
      onBegun?.({ mid, dc_id })
      if (uid !== undefined) directChatSent.send({ uid })
      const open = () => openMessageBox(page, { id: uid, mid, [sourceName]: fr })
      const { title, sub_title, positive_btn } = tips_dialog ?? {}
      if (title || sub_title)
        showDialog({ title, sub_title, positive_btn: { text: positive_btn?.text || '去沟通' } }, open)
      else open()
    } catch (error) {
      const { dc_limited_code = 0, dc_limit_dialog: limit } = refused(error)?.data ?? {}
      if (dc_limited_code <= 0 || !limit) return toast_error_handler(error)
      const canGoOn = dc_limited_code === needsConsent
      const { head, title, content, positive_btn, negative_btn } = limit
      showLimit({
        info: {
          header: head,
          content: { main: title || (content ? undefined : err_to_msg(error)), sub: content },
          // What a paid chat begins with must not read as what closes the dialog.
          footer: { positiveBtn: positive_btn || (canGoOn ? '确认使用' : undefined), nagativeBtn: negative_btn },
        },
        onPress: canGoOn ? () => void openTalentChat(chat, true) : undefined,
      })
    }
  })
