import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, number } from '@/core/record/values'

const question = record({ id, feeds_count: number, is_my_concern: flag, sent_at: number }, 'id')
const answer = record({ id, n: number, likes: number, sent_at: number }, 'id')

export interface QuestionChange extends Shaped<typeof question> {}
export interface AnswerChange extends Shaped<typeof answer> {}

/** A question has other answers than before, or the member follows it or no longer does. */
export const askingActionChanged = inOrder('id', broadcastOf({ tag: 'asking_action_changed', data: question }))

/** An answer has new counts: of what was said to it, and of those who like it. */
export const answerActionChanged = inOrder('id', broadcastOf({ tag: 'answer_action_changed', data: answer }))

export const broadcastAskingActionChanged = askingActionChanged.send
export const broadcastAnswerActionChanged = ({ id, n, likes }: AnswerChange) =>
  answerActionChanged.send({ id, n, likes })
