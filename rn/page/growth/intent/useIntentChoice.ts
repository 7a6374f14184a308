/*
 * Keeps the rows of a question in state and works out from them, on each render, which are chosen.
 * Callers get the rows together with the steps of answering: toggle, check, send, leave. Sending
 * and leaving are separate, so a caller who wants the answer recorded calls sendChoice before
 * leaveTo.
 */
import { useState } from 'react'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { sendConfirmOption } from '@/page/growth/intent/intentApi'
import { chosenOf, type IntentOption, intentRecord, toggled } from '@/page/growth/intent/intentOptions'
import { leaveQuestion } from '@/page/growth/intent/leaveQuestion'

/** What is chosen on the question, and the ways on from it. */
export function useIntentChoice(makeOptions: () => IntentOption[]) {
  const { auth_info, react_id } = usePageContext()
  // React takes makeOptions for the first state alone; a later render with another function keeps
  // the rows and their ticks.
  const [selectOptions, setOptions] = useState(makeOptions)
  const chosen = chosenOf(selectOptions)

  return {
    selectOptions,
    chosen,
    onSelected: (index: number) => setOptions(known => toggled(known, index)),
    /** Tells the member so, if nothing is chosen. */
    hasChosen() {
      if (chosen.length === 0) toast('请选择至少1个想体验的功能')
      return chosen.length > 0
    },
    sendChoice: () => void sendConfirmOption(intentRecord(auth_info.u, selectOptions)),
    leaveTo(schema: string) {
      // The next page is asked for first, because leaveQuestion closes the question beneath it.
      openSchema(react_id, schema)
      leaveQuestion(react_id)
    },
  }
}
