import { readAs } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { answered } from '@/core/request/answered'
import { codeOf, type Reply } from '@/core/request/Reply'

/** No answer is a failure, and so is a refusal in a code of the service's own: one of the roads hands it on like any reply. */
export function accepted(answer: unknown) {
  const reply = answered(answer) as Reply
  if (reply.result !== 'ok' && codeOf(reply.code ?? Number.NaN) !== 0) throw reply
  return reply
}

/** For the end of a creator's request: `getTasks(type).then(readAnswer(tasks))`. */
export const readAnswer =
  <T>(shape: Shape<T>) =>
  (answer: unknown) =>
    readAs(shape)(accepted(answer))
