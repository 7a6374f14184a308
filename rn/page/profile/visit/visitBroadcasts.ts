import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'

const withKtid = record({ ktid: id }, 'ktid')

/** Somebody's friend request was accepted, here or on a web page. It carries his `ktid`, or a record with it. */
export const visitorAccepted = {
  hear: (handler: (ktid: number | string) => void) =>
    hearBroadcasts((_message, { action, data }, payload) => {
      // A `ktid` is a text, be it one of digits. A number is another id.
      const ktid = typeof data === 'number' ? undefined : (id(payload) ?? withKtid(payload)?.ktid)
      if (action === 'acceptFriendSuc' && ktid !== undefined) handler(ktid)
    }),
}
