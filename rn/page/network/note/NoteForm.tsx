/*
 * Lays out the note page before sending: a heading, the person, the input, the suggested tags, the
 * direct message option and the button. It holds no state of its own, so text and choice come in
 * as props and changes go back through the callbacks. Input and tags both end in onWrite with the
 * whole new text.
 */
import { ScrollView } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import AddFriendNoteHeader from '@/page/network/note/AddFriendNoteHeader'
import { AddFriendSectionTitle } from '@/page/network/note/AddFriendSectionTitle'
import { DirectMessageOption } from '@/page/network/note/DirectMessageOption'
import FriendRequestSentNotice from '@/page/network/note/FriendRequestSentNotice'
import { NoteInput } from '@/page/network/note/NoteInput'
import { NoteTags } from '@/page/network/note/NoteTags'
import type { NoteData } from '@/page/network/note/useData'

interface Props {
  /**
   * Undefined until there is a reply; the form then works with an empty object and shows no tags
   * and no direct message option.
   */
  data?: NoteData
  isLoading: boolean
  /** The friend request waits for the note. */
  isMandatory: boolean
  message: string
  onWrite: (message: string) => void
  isDirect: boolean
  onChooseDirect: (isDirect: boolean) => void
  isSending: boolean
  onSend: () => void
}

const { Form } = makeParts(() => ({ Form: view({ paddingHorizontal: 16, paddingBottom: 24 }) }))

const buttonStyle = { marginTop: 24 }

export function NoteForm({
  data = {},
  isLoading,
  isMandatory,
  message,
  onWrite,
  isDirect,
  onChooseDirect,
  isSending,
  onSend,
}: Props) {
  const { uinfo, login_time_txt, tags = [], dcChatPreInfo } = data
  // With handled, a tap on a tag or the button works at once while the keyboard is up, instead of
  // just closing it. The header shows while loading, or when there is a name; a reply without one
  // drops it, since its skeletons would otherwise stay for good. A picked tag is added at the end
  // with a comma, so 你好 and 校友 make 你好校友，.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {isMandatory ? <AddFriendSectionTitle /> : <FriendRequestSentNotice />}
      <Form>
        {isLoading || uinfo?.name ? <AddFriendNoteHeader uinfo={uinfo} login_time_txt={login_time_txt} /> : null}
        <NoteInput value={message} onChangeText={onWrite} />
        <NoteTags tags={tags} onPick={tag => onWrite(`${message}${tag}，`)} />
        {dcChatPreInfo ? (
          <DirectMessageOption facts={dcChatPreInfo} isChosen={isDirect} onChoose={onChooseDirect} />
        ) : null}
        <Button type="button_xl_block_blue_round" style={buttonStyle} sending={isSending} onClick={onSend}>
          发送
        </Button>
      </Form>
    </ScrollView>
  )
}
