/*
 * Shows a friend with a button that takes them out of the circle. A tap is recorded, then the
 * change is sent and broadcast under the name of this list, and at last the list is told by
 * callback. It is the list that hands back hasRemove, which turns the button into a disabled mark.
 */
import { Button } from '@/components/button/Button'
import { useSending } from '@/core/form/useSending'
import { PersonCard } from '@/page/network/card/PersonCard'
import type { CircleCardProps } from '@/page/network/circle/CircleCardProps'
import { changeCircle } from '@/page/network/circle/friendCircle'

interface Props extends Omit<CircleCardProps, 'hasClickNotCare'> {
  hasRemove?: boolean
}

const besideName = { marginTop: 10 }

/** A friend whom the circle holds. */
export function RemoveFromCircleCard(props: Props) {
  const { contact, from, pingback, pingHandler, source, hasRemove = false, notCareCallback } = props
  const { isSending, send } = useSending(async () => {
    // Recorded before the request, so a tap counts even when the change fails. The callback below
    // is reached only after success, hence a failed one leaves the friend removable.
    pingHandler('network_acquaint_manage_page', { ...pingback, action: 'remove', uid2: contact.id })
    await changeCircle('remove', [contact], source)
    notCareCallback?.(contact.id)
  })
  return (
    <PersonCard
      card={contact}
      from={from}
      index={pingback.position}
      pingback={pingback}
      exposure_key={String(contact.id)}
      getOperationView={
        <Button
          type={hasRemove ? 'button_s_exact_black_round' : 'button_s_exact_gray_round'}
          disabled={hasRemove}
          sending={isSending}
          onClick={send}
          style={besideName}
        >
          {hasRemove ? '已移出' : '移出'}
        </Button>
      }
    />
  )
}
