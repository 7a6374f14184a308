import { hostDid } from '@/core/host/hostDid'
import { toJson } from '@/core/host/Json'
import { forRun } from '@/core/storage/runMemory'

/** A host takes about so long to show what it was told to ask. */
const showingTime = 500

const last = forRun(() => ({ question: '', at: 0 }))

/**
 * `hostDid` for what the host asks the member: dialogs, lists, wheels. The second tap of a double tap would lay the same
 * question over the first. That is "again": it is not asked, and none of its answers comes.
 */
export function hostAsked<Args extends unknown[]>(method: ((...args: Args) => void) | undefined, ...args: Args) {
  const asked = last()
  const question = toJson(args)
  const isAgain = question === asked.question && Math.abs(Date.now() - asked.at) < showingTime
  if (isAgain) return 'again'

  // Once it is answered, it may be asked anew at once.
  const forget = () => {
    if (asked.question === question) asked.question = ''
  }
  const answer = (arg: unknown) =>
    typeof arg !== 'function'
      ? arg
      : (...answers: unknown[]) => {
          forget()
          return arg(...answers)
        }
  Object.assign(asked, { question, at: Date.now() })
  const isAsked = hostDid(method, ...(args.map(answer) as Args))
  if (!isAsked) forget()
  return isAsked
}
