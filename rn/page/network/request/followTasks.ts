import { hearAll } from '@/core/events/broadcastOf'
import type { Follow } from '@/core/list/Follow'
import { changeById, changeRecord } from '@/core/store/sharedRecord'
import { requestAnswered } from '@/page/network/friendBroadcasts'
import { hearDeeds, newsOf } from '@/page/network/relations'
import { type FriendRequestTask, isKind } from '@/page/network/request/FriendRequestTask'
import { isPerson } from '@/page/record/person/ContactCardData'

/** Keeps a list of requests in step with the answers that the member gives, here and on other pages. */
export const followTasks: Follow<FriendRequestTask> = change =>
  hearAll(
    requestAnswered.hear(({ id, done }) => change(tasks => changeById(tasks, id, { done: Math.trunc(done ?? 0) }))),
    // A profile tells only whose request was accepted. Who is no friend any more was one: that request is answered too.
    hearDeeds(({ id, ktid }) =>
      change(tasks => {
        for (const task of tasks) {
          const person = { id: task.icon_user, ktid: task.icon_ktid }
          const isMeant = isKind(task, 'friend') && (isPerson(person, id) || isPerson(person, ktid))
          if (isMeant && newsOf(person)?.dist) changeRecord(task, () => Object.assign(task, { done: 1 }))
        }
      }),
    ),
  )
