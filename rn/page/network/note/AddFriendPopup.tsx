/*
 * Holds the text of the note and the choice of a direct message, and passes both down to NoteForm
 * and into useSendMessage. A tap on send runs submit, which tracks the tap and then calls send.
 * Once isSent turns true, the form gives way to the offer with its 完成 button, so the same note
 * cannot be sent twice from here. Leaving goes through backAction, from the title bar and from 完成
 * alike.
 */
import { useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { KeyboardSpacer } from '@/components/layout/KeyboardSpacer'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { AddFriendLimitedContent } from '@/page/network/limit/AddFriendLimitedContent'
import { getPreFrom } from '@/page/network/note/getPreFrom'
import { NoteForm } from '@/page/network/note/NoteForm'
import { useAddfrRetainInfoBroadcast } from '@/page/network/note/useAddfrRetainInfoBroadcast'
import { useAttachBeforeAddFriend } from '@/page/network/note/useAttachBeforeAddFriend'
import useBackInterrupt from '@/page/network/note/useBackInterrupt'
import { useData } from '@/page/network/note/useData'
import { useSendMessage } from '@/page/network/note/useSendMessage'

/**
 * These are the fields of the route that the page itself reads; a further one has to be declared
 * here before useRoute can give it with a type.
 */
const route = record({ from: text, high_guide_scene: text, from_profile_visit_member: text })

const { Ground, Offer } = makeParts(tokens => ({
  Ground: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Offer: view({ gap: 8, paddingVertical: 16 }),
}))

const doneStyle = { marginHorizontal: 16 }

/** The note to somebody whom the member asks to become a friend. */
export default function AddFriendPopup() {
  const { react_id } = usePageContext()
  const { from, high_guide_scene, from_profile_visit_member } = useRoute(route)
  const { data, isLoading } = useData()
  const { is_attach_force } = useAttachBeforeAddFriend()
  const [message, setMessage] = useState('')
  const [is_select, select] = useState(false)
  // dcChatPreInfo is undefined until the data has come, so the hook has to cope with a send before
  // that.
  const { send, isSending, isSent } = useSendMessage({
    message,
    is_select,
    from_profile_visit_member,
    is_attach_force,
    dcChatPreInfo: data?.dcChatPreInfo,
  })
  const { guide } = useAddfrRetainInfoBroadcast(high_guide_scene, react_id)
  // The render call further down says whether there is something to lose, which is a written note
  // that is not sent. The text stays in the state after sending, so without the check of isSent
  // the finished page would still count as unsaved.
  const { backAction, renderBackInterruptModal } = useBackInterrupt()

  const submit = () => {
    // Stands before the tracking, so a second quick tap is neither sent nor counted.
    if (isSending) return
    // Tracked before the outcome is known, so a note that is refused for its length counts too.
    // Coming from webview#/search/contacts, the record is called
    // search_list_contact.add_friend_popup.send_text.
    trackEvent(getPreFrom(from, 'send_text'))
    send()
  }
  return (
    <Page CustomTitleBar={<TitleBar leftComponent={<BackButton onPress={backAction} />} />}>
      {renderBackInterruptModal(Boolean(message) && !isSent)}
      <Ground>
        {isSent ? (
          <Offer>
            <AddFriendLimitedContent
              scene={high_guide_scene}
              pay_button_text={guide?.data?.pay_button_text || undefined}
            />
            <Button type="button_xl_block_gray_round" style={doneStyle} onClick={backAction}>
              完成
            </Button>
          </Offer>
        ) : (
          <NoteForm
            data={data}
            isLoading={isLoading}
            isMandatory={is_attach_force}
            message={message}
            onWrite={setMessage}
            isDirect={is_select}
            onChooseDirect={select}
            isSending={isSending}
            onSend={submit}
          />
        )}
        <KeyboardSpacer />
      </Ground>
    </Page>
  )
}
