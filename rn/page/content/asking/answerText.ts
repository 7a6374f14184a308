import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { answersOneself, bodyOf } from '@/page/content/comment/text/commentRuns'
import { madeOnce } from '@/page/content/comment/text/madeOnce'
import { markedRun } from '@/page/content/comment/text/markedRun'

/** What an answer says, as marked text. Whom it replies to is named under whatever name they wrote. */
export const answerText = madeOnce((answer: AskingAnswer, tokens) => {
  const { name, encode_ktid, ktid: v } = answer.ru ?? {}
  const words = bodyOf(answer).trim()
  if (!name || answersOneself(answer)) return words
  const answered = markedRun({ t: encode_ktid ? 2 : 0, v, f: 15, cs: tokens['common-tertiary'] }, plainRunText(name))
  return `回复${answered}: ${words}`
})
