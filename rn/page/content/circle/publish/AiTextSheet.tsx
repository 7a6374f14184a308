/*
 * Offers ready-made posts for a circle in a sheet and publishes the chosen text straight from
 * there. `hasAiTexts` and the form read the configuration through the same `textsIn`, so a caller
 * can ask beforehand whether there is anything to show. A sent post and a dismissed sheet both end
 * in `onClose`, told apart by the reason alone.
 */
import { useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { aiColumns, configsInit } from '@/page/content/circle/publish/aiColumns'
import { publishGossip } from '@/page/content/gossip/publishGossip'
import { AiTextForm } from '@/page/content/publish/aiText/AiTextForm'
import type { AiText } from '@/page/content/publish/aiText/useAiTextPublish'
import { broadcastCircleGossipPublished } from '@/page/content/publish/queue/broadcastCircleGossipPublished'

const configShape = record({ contents: aiColumns })
/**
 * A configuration that is missing or has no contents gives an empty list, so neither caller has to
 * check for it.
 */
const textsIn = (configs?: object) => configShape(configs)?.contents ?? []

/** Whether the assistant has texts for a circle. */
export const hasAiTexts = (configs?: object) => textsIn(configs).length > 0

interface Props {
  /** The AI configuration of the circle. */
  configs?: object
  webcid: number | string
  visible: boolean
  /** After a post ("ai_textbox_send") or without one ("ai_textbox_exit"). */
  onClose: (reason: string) => void
}

/** Posts that are written already, in a sheet over the circle. */
export const AiTextSheet = ({ visible, onClose, ...form }: Props) => (
  <PopupModal visible={visible} title="挑一条，改改就能发" footer={null} onClose={() => onClose('ai_textbox_exit')}>
    <Form {...form} onSent={() => onClose('ai_textbox_send')} />
  </PopupModal>
)

const wide = { width: '100%', marginTop: 0, marginLeft: 0, paddingHorizontal: 16 } as const

function Form({ configs, webcid, onSent }: Pick<Props, 'configs' | 'webcid'> & { onSent: () => void }) {
  const { react_id } = usePageContext()
  // Mixed once per mount, because `configsInit` shuffles texts of equal order and would move them
  // on each render.
  const [columns] = useState(() => configsInit(textsIn(configs)))
  const { isSending, send } = useSending(async ({ text }: AiText) => {
    // Leaves before anything is posted, so `onSent` is not called and the sheet stays open.
    if (!(await badProfileIntercept())) return false
    const reply = await publishGossip(text, webcid, { extra_infomation: { react_id, fr: 'ai_text_guide', webcid } })
    // Reached only when `publishGossip` has resolved: a rejected request skips the broadcast, the
    // toast and the closing.
    broadcastCircleGossipPublished(reply, react_id, { webcid })
    toast('发布成功')
    onSent()
    return true
  })
  return <AiTextForm columns={columns} isSending={isSending} publish={send} style={wide} />
}
