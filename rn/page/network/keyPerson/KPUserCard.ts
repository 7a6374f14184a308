import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, number } from '@/core/record/values'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

const locks = record({
  /** The person. Elsewhere the second one is a kind of membership. */
  uid: id,
  mem_id: id,
  /** 0 for who is open. */
  lock_info: record({ resource_lock: number }),
  lock_resource: record({
    /** The membership that brings more unlocks. */
    target_mem_id: number,
    /** The member's own: all cards share it. */
    high_talent_equity: record({ has_right: flag, left_num: id }),
  }),
})

/** Who decides something in a company. */
export interface KPUserCard
  extends ContactCardData,
    Pick<Partial<Shaped<typeof locks>>, 'uid' | 'lock_info' | 'lock_resource'> {}

interface Numbered {
  uid?: number | string
  mem_id?: number | string
}

export const idOfKeyPerson = ({ uid, mem_id }: Numbered) => Number(uid || mem_id || 0)

export const keyOfKeyPerson = (card: KPUserCard) => String(idOfKeyPerson(card))

export const isLocked = ({ lock_info }: Pick<KPUserCard, 'lock_info'>) => Boolean(lock_info?.resource_lock)

/** A person as all lists of people have one, and the locks. Nobody is shown as the member of a kind that is an id. */
export const kpUserCard: Shape<KPUserCard> = value => {
  const read = locks(value)
  const uid = read && idOfKeyPerson(read)
  if (!uid) return undefined
  const { mem_id, ...person } = read
  const card = contactCardData({ ...person, id: uid })
  return card && { ...card, uid }
}
