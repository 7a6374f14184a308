/*
 * Lists both contact buttons before and after a first contact, as inline samples. Apart from the
 * id, a contact carries only the flag that chooses the state.
 */
import { samplesOf } from '@/components/sample/Samples'
import { DirectChatButton } from '@/page/network/chat/DirectChatButton'
import { FastContactButton } from '@/page/network/chat/FastContactButton'

const inline = { inline: true }

export default [
  samplesOf(
    DirectChatButton,
    { 打招呼: { contact: { id: 1101 } }, 已联系: { contact: { id: 1018, is_send_direct_chat: true } } },
    inline,
  ),
  samplesOf(
    FastContactButton,
    { 极速联系: { contact: { id: 1101, is_fc: 0 } }, 已联系: { contact: { id: 1018, is_fc: 1 } } },
    inline,
  ),
]
