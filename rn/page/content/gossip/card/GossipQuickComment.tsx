import { useState } from 'react'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { getDefaultUsername } from '@/page/content/gossip/actions/commentGossip'
import type { Gossip } from '@/page/record/gossip/Gossip'

export interface QuickComment {
  text: string
  /** Of the circle in which the post stands: some do not allow every name. */
  circle_type?: number
  onSuccss?: () => void
  onFail?: () => void
}

interface Props {
  gossip: Gossip
  /** Sends it under the member's usual name. */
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

const colleagueCircle = 5

/** Where a member comments without opening the post. */
export function GossipQuickComment({ gossip, onSend }: Props) {
  const context = usePageContext()
  const [isOpen, setOpen] = useState(false)
  const [name, setName] = useState('')
  const circle_type = gossip.gossip_category === 1 ? colleagueCircle : undefined

  const open = useTapOnce(async () => {
    // Nobody writes here without knowing under which name.
    const { display_name, nickname } = (await getDefaultUsername(context, circle_type)) ?? {}
    setName(display_name || nickname || '匿名用户')
    setOpen(true)
  })
  const onSuccss = () => {
    setOpen(false)
    toast('评论成功')
  }
  // What was refused stays in the sheet.
  const { send } = useSending((text: string) => onSend({ text: text.trim(), circle_type, onSuccss }))
  return (
    <>
      <Field onPress={open}>
        <Hint>说说你的看法</Hint>
      </Field>
      <OneLineInputSheet
        visible={isOpen}
        settings={{
          title: `以“${name}”评论`,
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
