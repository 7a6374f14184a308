/** Components that open together ask within this time, in milliseconds. */
const together = 300

const asked = new WeakMap<object, Map<string, { at: number; answer: Promise<unknown> }>>()

/** The pay components of a page need the same answers when it opens: each question is asked once for all of them. */
export function askTogether<Answer>(store: object, question: string, ask: () => Promise<Answer>) {
  const known = asked.get(store) ?? new Map<string, { at: number; answer: Promise<unknown> }>()
  asked.set(store, known)
  const last = known.get(question)
  if (last && Date.now() - last.at < together) return last.answer as Promise<Answer>
  const answer = ask()
  known.set(question, { at: Date.now(), answer })
  // Who asks again after a failure means it.
  answer.catch(() => known.delete(question))
  return answer
}
