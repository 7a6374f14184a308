import { useState } from 'react'
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { KeyboardSpacer } from '@/components/layout/KeyboardSpacer'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import AddFriendNoteHeader from '@/page/network/note/AddFriendNoteHeader'
import { AddFriendSectionTitle } from '@/page/network/note/AddFriendSectionTitle'
import { DirectMessageOption } from '@/page/network/note/DirectMessageOption'
import FriendRequestSentNotice from '@/page/network/note/FriendRequestSentNotice'
import { getPreFrom } from '@/page/network/note/getPreFrom'
import { NoteInput } from '@/page/network/note/NoteInput'
import { NoteSentView } from '@/page/network/note/NoteSentView'
import { NoteTags } from '@/page/network/note/NoteTags'
import { useAddfrRetainInfoBroadcast } from '@/page/network/note/useAddfrRetainInfoBroadcast'
import { useAttachBeforeAddFriend } from '@/page/network/note/useAttachBeforeAddFriend'
import useBackInterrupt from '@/page/network/note/useBackInterrupt'
import { useData } from '@/page/network/note/useData'
import { useSendMessage } from '@/page/network/note/useSendMessage'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'

const { Form } = makeParts(() => ({ Form: view({ paddingHorizontal: 16, paddingBottom: 24 }) }))

const buttonStyle = { marginTop: 24 }

/** The note to somebody whom the member asks to become a friend. */
export default function AddFriendPopup() {
  const { req, react_id } = usePageContext()
  const { from, high_guide_scene, from_profile_visit_member } = getReqFieldsCompatibility(req, [
    'from',
    'high_guide_scene',
    'from_profile_visit_member',
  ])
  const { data } = useData()
  const { is_attach_force } = useAttachBeforeAddFriend()
  const { uinfo, login_time_txt, tags = [], dcChatPreInfo } = data ?? {}

  const [message, setMessage] = useState('')
  const [is_select, select] = useState(false)
  const { send, isSending, isSent } = useSendMessage({
    message,
    is_select,
    from_profile_visit_member,
    is_attach_force,
    dcChatPreInfo,
  })
  const { guide } = useAddfrRetainInfoBroadcast(high_guide_scene, react_id)
  const { backAction, renderBackInterruptModal } = useBackInterrupt()

  const submit = () => {
    trackEvent(getPreFrom(from, 'send_text'))
    send()
  }
  return (
    <Page CustomTitleBar={<TitleBar leftComponent={<BackButton onPress={backAction} />} />}>
      {renderBackInterruptModal(Boolean(message) && !isSent)}
      {isSent ? (
        <NoteSentView guide={guide} onPay={() => openMemberCentre(high_guide_scene)} onDone={backAction} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          {is_attach_force ? <AddFriendSectionTitle /> : <FriendRequestSentNotice />}
          <Form>
            {data && !uinfo?.name ? null : <AddFriendNoteHeader uinfo={uinfo} login_time_txt={login_time_txt} />}
            <NoteInput value={message} onChangeText={setMessage} />
            <NoteTags tags={tags} onPick={tag => setMessage(`${message}${tag}，`)} />
            {dcChatPreInfo ? (
              <DirectMessageOption facts={dcChatPreInfo} isChosen={is_select} onChoose={select} />
            ) : null}
            <Button type="button_xl_block_blue_round" style={buttonStyle} sending={isSending} onClick={submit}>
              发送
            </Button>
          </Form>
        </ScrollView>
      )}
      <KeyboardSpacer />
    </Page>
  )
}
