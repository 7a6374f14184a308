/*
 * Draws a short invitation with one button that applies for the trial. A press runs `onApply`,
 * then waits for the server's answer, and only a true one turns the button into its applied,
 * disabled state.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { applyCorporateTrial } from '@/page/recruit/contact/applyCorporateTrial'

interface Props {
  /** Before the server is asked: for records. */
  onApply?: () => void
}

const { Panel, Words } = makeParts(tokens => ({
  Panel: view({ alignItems: 'center', gap: 12, padding: 24 }),
  Words: text({ fontSize: 14, lineHeight: 20, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/** Below moves that end early: companies see more of them. */
export function CorporateTrialOffer({ onApply }: Props) {
  const [isApplied, setApplied] = useState(false)
  // `applyCorporateTrial` answers false when its request fails, so the button then stays enabled
  // and can be pressed again.
  const { isSending, send } = useSending(async () => {
    onApply?.()
    if (await applyCorporateTrial()) setApplied(true)
  })
  return (
    <Panel>
      <Words>企业客户可看到更多动态</Words>
      <Button type="button_m_fixed_blue_round" sending={isSending} disabled={isApplied} onClick={send}>
        {isApplied ? '已申请' : '申请体验'}
      </Button>
    </Panel>
  )
}
