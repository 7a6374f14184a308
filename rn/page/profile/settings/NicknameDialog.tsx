/*
 * Asks for a nickname in a popup and closes once onSave has succeeded. The outer component mounts
 * the inner one only while visible, so each opening starts from the nickname passed in and text
 * left unsaved is forgotten.
 */
import { useState } from 'react'
import { NicknameInput } from '@/components/input/NicknameInput'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'

interface Props {
  visible: boolean
  nickname?: string
  onClose: () => void
  /** Rejects when the server refuses: the dialog stays. */
  onSave: (nickname: string) => Promise<unknown>
}

const { Content, Note } = makeParts(tokens => ({
  Content: view({ paddingTop: 16, paddingHorizontal: 16, paddingBottom: 12 }),
  Note: text({ marginTop: 10, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Asks for the name that others are to see. */
export const NicknameDialog = ({ visible, ...dialog }: Props) => (visible ? <Dialog {...dialog} /> : null)

function Dialog({ nickname = '', onClose, onSave }: Omit<Props, 'visible'>) {
  // Read at mounting only; a nickname that changes while the dialog is open does not overwrite the
  // typing.
  const [name, setName] = useState(nickname)
  const { send } = useSending(async () => {
    const chosen = name.trim()
    // Input of spaces alone is trimmed to nothing, so it gets a message and the dialog stays open.
    if (!chosen) return toast('请输入昵称')
    await onSave(chosen)
    onClose()
  })
  return (
    <PopupModal visible title="设置昵称" okText="保存" onOk={send} onClose={onClose}>
      <Content>
        <NicknameInput autoFocus maxLength={10} value={name} onChangeText={setName} />
        <Note>开启实名保护后，除好友外，其他人看到的是你的昵称</Note>
      </Content>
    </PopupModal>
  )
}
