import { readAs } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { answered } from '@/core/request/answered'

/** For the end of a creator's request: `getTasks(type).then(readAnswer(tasks))`. No answer is a failure. */
export const readAnswer =
  <T>(shape: Shape<T>) =>
  (reply: unknown) =>
    readAs(shape)(answered(reply))
