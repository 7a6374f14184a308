import { type BaseCardProps, BaseContactCard } from '@/page/network/card/BaseContactCard'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { CardActionButton } from '@/page/network/card/parts/CardActionButton'
import { useFastContact } from '@/page/network/chat/useFastContact'

type Person = BaseCardProps['contact']

interface Props extends Omit<BaseCardProps, 'contact'> {
  /** The person, or the row that holds them. */
  contact: Person & { contact?: Person }
}

/** Somebody to whom the member can write at once, and once they have, as often as they like. */
export function FastContactItemCard({ contact: row, pingback, ...card }: Props) {
  const contact = row.contact ?? row
  const canWrite = useFastContact(contact) === 0
  return (
    <BaseContactCard
      {...card}
      contact={contact}
      pingback={{ ...pingback, can_addfr: false, can_uh: canWrite }}
      getOperationView={<FastContactOperation canWrite={canWrite} />}
      parentComponent="fastContactItemCard"
    />
  )
}

function FastContactOperation({ canWrite }: { canWrite: boolean }) {
  const { _action } = useContactCard()
  return canWrite ? (
    <CardActionButton onClick={_action?.onFastContact}>极速联系</CardActionButton>
  ) : (
    <CardActionButton onClick={_action?.onSendMessage}>发消息</CardActionButton>
  )
}
