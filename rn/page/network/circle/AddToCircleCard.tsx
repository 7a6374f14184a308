/*
 * Shows a friend outside the circle with a button to add them and, where asked for, a second
 * choice to leave them out. Both choices take the same path: the tap is recorded, changeCircle
 * carries it out, and the list is told. The list's flags then come back as props and turn the
 * button into a mere label.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { PersonCard } from '@/page/network/card/PersonCard'
import type { CircleCardProps } from '@/page/network/circle/CircleCardProps'
import { type CircleChange, changeCircle } from '@/page/network/circle/friendCircle'

interface Props extends CircleCardProps {
  hasAdd?: boolean
  addCallback: (id?: number | string) => void
  /** Offers to leave the friend out, too. */
  showNotCare?: boolean
}

const { Choices, Other } = makeParts(tokens => ({
  Choices: view({ alignItems: 'center', gap: 8, marginTop: 10 }),
  Other: text({ paddingHorizontal: 8, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A friend whom the circle does not hold. */
export function AddToCircleCard({ contact, source, pingHandler, ...props }: Props) {
  const { from, pingback, hasAdd, addCallback, showNotCare, hasClickNotCare, notCareCallback } = props
  // Both choices share one sending state, so the button shows progress while 不关注 is under way,
  // too.
  const { isSending, send } = useSending(async (oper: CircleChange) => {
    // Recorded before the request, so a change that fails is counted as well.
    pingHandler('network_acquaint_manage_page', { ...pingback, action: oper, uid2: contact.id })
    // The list is told only after this has succeeded. If it throws, the flags stay as they were
    // and the card still offers its choices.
    await changeCircle(oper, [contact], source)
    const tell = oper === 'add' ? addCallback : notCareCallback
    tell?.(contact.id)
  })

  // hasAdd wins if both flags are set. An empty text means that nothing was done yet: the button
  // is blue and reads 添加. With 已添加 it is black and disabled, and 不关注 is gone.
  const done = hasAdd ? '已添加' : hasClickNotCare ? '已不关注' : ''
  return (
    <PersonCard
      card={contact}
      from={from}
      index={pingback.position}
      pingback={pingback}
      exposure_key={String(contact.id)}
      getOperationView={
        <Choices>
          <Button
            type={done ? 'button_s_exact_black_round' : 'button_s_exact_blue_round'}
            disabled={Boolean(done)}
            sending={isSending}
            onClick={() => send('add')}
          >
            {done || '添加'}
          </Button>
          {showNotCare && !done ? (
            <Other suppressHighlighting onPress={() => send('not_care')}>
              不关注
            </Other>
          ) : null}
        </Choices>
      }
    />
  )
}
