/*
 * Makes the handlers behind a row's button, each of which records the tap and then opens a page or
 * a chat. The scene's `_SCENE` goes along as `fr`, both in the records and in the addresses, so
 * one set of handlers serves different lists. It keeps no state and calls no hooks.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'

interface Person {
  uid?: number | string
  btn_type?: string
}

interface Scene {
  _SCENE: string
  _ping?: (event_name: string, fields: object) => void
}

/** The ways to somebody from a list of that scene. */
export const useAction = (
  _card: unknown,
  { react_id = '' }: Partial<PageContextValue>,
  { _ping, _SCENE: fr }: Scene,
) => ({
  /** A recruiter's first words. */
  handleDirectChat({ uid: u2 }: Person) {
    // A missing, empty or zero `uid` ends it before anything is recorded.
    if (!u2) return
    _ping?.('recruiter_new_dc_btn_click', { fr, type: 6, u2 })
    openNodePage('jobs/b/new_direct_chat', { fr, u2 }, { title: '招聘立即沟通', data: '' })
  },

  /** For paying members; others are led to a membership. */
  handleFastChat({ uid: u2 }: Person, mycard?: { mem_st?: number }) {
    // Recorded before any check, so taps without a membership or a `uid` count too.
    _ping?.('collect_connections.fast_contact.click', { fr, u2 })
    // A card not yet loaded counts as no membership. Scene 'sp_attention' leads to `fr`
    // 'sp_attention_fast_contact'.
    if (mycard?.mem_st !== 1) {
      openNodePage('uh_memlist', { fr: `${fr}_fast_contact` }, { title: '会员中心', flag: false, data: '' })
    } else if (u2) {
      openNodePage('uh_chat', { u2, from: fr, fr }, { title: '极速联系', flag: false, data: '' })
    }
  },

  handleSendMsg({ uid: u2 }: Person) {
    if (!u2) return
    _ping?.('collect_connections.send_im.click', { fr, u2 })
    openSchema(react_id, appendParams('vornkelto://messagebox', { id: u2, fr }))
  },

  /** Goes on with what a recruiter has begun. */
  handleContinueDC({ uid: u2, btn_type }: Person) {
    if (!u2) return
    _ping?.('recruiter_new_dc_btn_click', { fr, type: 7, u2, btn_type })
    KeltoNative.chat?.(null, String(u2), false, null, false)
  },
})
