/*
 * Holds what the member is writing, sends it, and then either opens the people of its first tag or
 * shows a second popup. The form only reports changes; the demand lives here and is emptied after
 * a successful sending, so closing the popup halfway keeps it while this component stays mounted.
 * The second popup stands beside the first and not inside it, as the first is closed by then.
 */
import { useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSending } from '@/core/form/useSending'
import { useMyCard } from '@/core/member/useMyCard'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import { DemandForm } from '@/page/network/tag/DemandForm'
import { DemandSentPopup } from '@/page/network/tag/DemandSentPopup'
import { type NetworkTag, openTag, queryOf } from '@/page/network/tag/NetworkTag'
import { type Demand, emptyDemand, isComplete, longestDemand, submitAiTag } from '@/page/network/tag/submitAiTag'

export interface DemandPopupProps {
  /** "network_tag_detail" on the page of a tag. */
  from: string
  /** 1: what was sent leads to the people of its first tag. */
  jump_to_detail?: number
  /** Tags to pick from. */
  offered?: readonly string[]
  /** Is told the number of what was sent. */
  onSent?: (one_word_demand_id?: number) => void
}

interface Props extends DemandPopupProps {
  visible: boolean
  onClose: () => void
}

/** The member says in a line whom they look for, and by which tags. */
export default function CustomAiTagPopup({ visible, onClose, from, jump_to_detail, offered = [], onSent }: Props) {
  const page = usePageContext()
  const { mem_st } = useMyCard().data
  const [demand, setDemand] = useState<Demand>(emptyDemand)
  // Kept apart from the flag below, so the second popup still has its words while it goes away.
  const [sent, setSent] = useState<{ tag: NetworkTag; isMatching: boolean }>()
  const [isSentShown, showSent] = useState(false)
  // The popup has gone down by then.
  const afterwards = useDebounceFn((act: () => void) => act(), { wait: 500 }).run

  const { isSending, send } = useSending(async () => {
    // Counted before the checks, so presses on an incomplete form are reported too.
    ping('network_tag_pops', { from, area: 'submit', action: 'click' })
    if (!isComplete(demand)) return
    // Measured without outer blanks, as the form's counter does; exactly `longestDemand`
    // characters still pass.
    if (demand.one_word_demand.trim().length > longestDemand) return toast('超出长度限制')

    const reply = await submitAiTag(demand).catch(() => undefined)
    // A request that throws ends here, and a refused one below: the form stays open and filled.
    if (!reply) return
    if (reply.ret !== 0) return toast(reply.err_msg || '提交失败')

    // A tag picked from the chips carries no `is_custom`, so it may be opened; one the member made
    // up may not, and gets the popup instead.
    const { tag_text = '', is_custom } = demand.tags[0] ?? {}
    const tag = { tag_type: 'ai_tag', tag_text, query_param: queryOf(tag_text) }
    setDemand(emptyDemand)
    onClose()
    afterwards(() => {
      if (jump_to_detail === 1 && !is_custom) return openTag(page, tag)
      setSent({ tag, isMatching: mem_st === 1 && from === 'network_tag_detail' })
      showSent(true)
    })
    // Runs at once and does not wait for the 500 ms of the step above.
    onSent?.(reply.one_word_demand_id)
  })

  return (
    <>
      <PopupModal visible={visible} title="说说你想认识谁" showTitleLine={false} footer={null} onClose={onClose}>
        <DemandForm demand={demand} offered={offered} isSending={isSending} onChange={setDemand} onSubmit={send} />
      </PopupModal>
      <DemandSentPopup {...sent} visible={isSentShown} onClose={() => showSent(false)} />
    </>
  )
}
