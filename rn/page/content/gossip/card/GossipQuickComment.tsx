/*
 * Offers a field on a card that opens a sheet for writing a comment. A tap first finds the name
 * the comment will carry, then opens the sheet. Sending hands the trimmed text, that name and a
 * success callback to onSend; the callback closes the sheet and shows a toast.
 */
import { useState } from 'react'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { useTapOnce } from '@/core/util/useTapOnce'
import { nameUnder } from '@/page/content/gossip/actions/commentGossip'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'
import type { Gossip } from '@/page/record/gossip/Gossip'

export interface QuickComment {
  text: string
  /** The name that the member has seen above the text. */
  writer: CommentUserName
  /**
   * Left to whoever handles onSend to call once the comment is accepted. The spelling is part of
   * the contract.
   */
  onSuccss?: () => void
  onFail?: () => void
}

interface Props {
  gossip: Gossip
  onSend: (comment: QuickComment) => unknown
}

const { Field, Hint } = makeParts(tokens => ({
  Field: touchable({
    justifyContent: 'center',
    height: 36,
    marginVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Hint: text({ fontSize: 13, color: tokens['common-tertiary'] }),
}))

/** Where a member comments without opening the post. */
export function GossipQuickComment({ gossip, onSend }: Props) {
  const [isOpen, setOpen] = useState(false)
  // Kept in state so that the name in the sheet's title is the very one sent with the comment.
  const [writer, setWriter] = useState<CommentUserName>({})

  const open = useTapOnce(async () => {
    // Nobody writes here without knowing under which name.
    setWriter(await nameUnder(gossip))
    // Stands after the await: if nameUnder rejects, this is not reached and the sheet stays shut.
    setOpen(true)
  })
  const onSuccss = () => {
    setOpen(false)
    toast('评论成功')
  }
  // What was refused stays in the sheet.
  const { send } = useSending((text: string) => onSend({ text: text.trim(), writer, onSuccss }))
  return (
    <>
      <Field onPress={open}>
        <Hint>说说你的看法</Hint>
      </Field>
      <OneLineInputSheet
        visible={isOpen}
        settings={{
          title: `以“${writer.display_name || writer.nickname}”评论`,
          placeholder: '说说你的看法',
          maxLength: 1000,
          inputBgHeight: 96,
          ensureButtonText: '发送',
          // It would take the text along.
          forbidBgClick: true,
        }}
        onSave={send}
        onClose={() => setOpen(false)}
      />
    </>
  )
}
