/*
 * Carries an answer from the tap to its result: the request is sent, the rules of the card decide
 * what is said, and the outcome goes both to the caller and out as a broadcast. Accepting and
 * ignoring run as separate paths that meet again in settleTask, which shows progress and handles
 * their errors. For a group's request, an error may still turn into an outcome, when its text
 * shows that the matter is settled. Otherwise the error is shown and the result is undefined.
 */
import { delay } from 'es-toolkit'
import { isKeptFromToast } from '@/core/message/keepFromToast'
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg, isRefused, type RequestError } from '@/core/request/RequestError'
import { requestAnswered } from '@/page/network/friendBroadcasts'
import { openAlumni } from '@/page/network/open/networkOpeners'
import { tellBefriended } from '@/page/network/relations'
import type { Answer, CardRules } from '@/page/network/request/cardRules'
import { type FriendRequestTask, isKind, type TaskOutcome } from '@/page/network/request/FriendRequestTask'
import { completeTask, ignoreTask } from '@/page/network/request/taskRequests'
import { tryHighValueGuide } from '@/page/network/request/tryHighValueGuide'

/**
 * The casts in settleTask do not check the id. A task without one is rejected by send in
 * taskRequests before it reaches the server.
 */
type Known = FriendRequestTask & Pick<TaskOutcome, 'id'>

/**
 * Sends the member's answer to a request, and tells the member and every open page what came of it. Answers nothing while
 * the request still waits.
 */
export async function settleTask(
  task: FriendRequestTask,
  answer: Answer,
  rules: CardRules,
): Promise<TaskOutcome | undefined> {
  const isAccepted = answer === 'accept'
  const settled = isAccepted ? accept(task as Known, rules) : ignore(task as Known, rules)
  try {
    // The await matters: a bare return would let a rejection pass by the catch below.
    return await showProgressUntil(isAccepted ? '通过中' : '忽略中', settled, rules.progressDelay)
  } catch (error) {
    const outcome = isKind(task, 'groupJoin') ? readRefusal(task as Known, answer, rules, error) : undefined
    return outcome ? tell(outcome) : void toast_error_handler(error)
  }
}

function tell(outcome: TaskOutcome) {
  requestAnswered.send(outcome)
  return outcome
}

async function accept(task: Known, rules: CardRules) {
  if (isKind(task, 'alumni')) return joinAlumni(task, rules)

  const { id, type, cards, icon_user, icon_ktid } = task
  const isFriend = isKind(task, 'friend')
  const { rank_info } = await complete(task, rules)
  // The rules show the toast and also decide whether the rank is passed on. Kinds other than a
  // friend's request give them undefined.
  const rank = rules.sayAccepted(isFriend ? rank_info : undefined)
  // Not awaited, so the outcome does not wait for the guide, which catches the failure of its own
  // request.
  tryHighValueGuide()

  const friend = cards?.id ?? icon_user ?? icon_ktid
  if (isFriend && friend !== undefined) tellBefriended(friend)
  return tell({ id, type, done: 1, ...(rank && { rank_info: rank }) })
}

const complete = (task: Known, { query: { from, accept } }: CardRules) =>
  completeTask({ id: task.id, type: task.type, from, ...(isKind(task, 'friend') && { lv: 1 }), ...accept })

/** Takes two steps, unless the first one is the last already. */
async function joinAlumni(task: Known, rules: CardRules) {
  const { isLastStep, pause, tellsEachStep } = rules.alumni
  const takeStep = async () => {
    const { ret: { step = 0 } = {} } = await complete(task, rules)
    if (isLastStep(step)) openAlumni(task)
    return { id: task.id, type: task.type, done: 1, step } satisfies TaskOutcome
  }

  // With steps 1 and 2, where 2 is the last, a card that tells each step broadcasts both, and one
  // that does not broadcasts just the second. If the first is already the last, no second request
  // is sent, and a card that tells each step returns undefined although the outcome was broadcast.
  const first = await takeStep()
  const isDone = isLastStep(first.step)
  if (isDone || tellsEachStep) tell(first)
  if (isDone) return tellsEachStep ? undefined : first
  if (pause > 0) await delay(pause)
  // The second step is told whatever its number, so 1 followed by 1 ends at step 1; there is no
  // third try.
  return tell(await takeStep())
}

async function ignore({ id, type }: Known, { query: { from, ignore }, takesRefusals }: CardRules) {
  await ignoreTask({ id, type, from, ...ignore })
  toast('已忽略')
  // Cards that take refusals get an ignored outcome without its type, and readRefusal keeps to the
  // same shape.
  return tell(takesRefusals ? { id, done: 2 } : { id, type, done: 2 })
}

const inGroupAlready = '添加的成员已在群中'

/** What the server says when another administrator of the group was faster. */
const settledByOthers: Record<string, 1 | 2> = { 其他管理员已忽略: 2, 其他管理员已通过: 1, [inGroupAlready]: 1 }

/** What a group's request came to that was refused, if that settles it. */
function readRefusal(
  { id, type }: Known,
  answer: Answer,
  { takesRefusals }: CardRules,
  error: unknown,
): TaskOutcome | undefined {
  const text = err_to_msg(error)
  const done = settledByOthers[text]
  const isIgnored = answer === 'ignore'
  const named = takesRefusals && isIgnored ? { id } : { id, type }
  // Known texts come first, with the server's words as the toast. One case is held back: ignoring
  // somebody who is in the group already falls through and ends as ignored, not as the 1 of the
  // table.
  if (done && !(takesRefusals && isIgnored && text === inGroupAlready)) {
    toast(text)
    return { ...named, done }
  }
  if (!takesRefusals || !isRefusal(error)) return undefined
  // A refused acceptance is told without a done, which followTasks turns into 0, and no toast is
  // shown.
  if (!isIgnored) return named
  toast('已忽略')
  return { ...named, done: 2 }
}

/** It does not wait for a login or a captcha either. */
const isRefusal = (error: unknown) => isRefused(error) && !isKeptFromToast((error as RequestError).msg)
