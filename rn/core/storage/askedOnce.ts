import { useEffect, useState } from 'react'
import { currentPage } from '@/core/page/currentPage'
import { forRun } from '@/core/storage/runMemory'

interface Answer<Value> {
  coming: Promise<Value>
  value?: Value
}

/**
 * For what holds as long as the app runs: each name is asked for once, by whoever comes first. A failure lasts too.
 * Components read it with `useAskedOnce`.
 */
export function askedOnce<Value>(ask: (name: string) => Promise<Value>) {
  const answers = forRun(() => new Map<string, Answer<Value>>())
  /** Another member has answers of his own. */
  const keyOf = (name: string) => `${currentPage.auth_info.u} ${name}`

  return {
    known: (name: string) => answers().get(keyOf(name))?.value,
    get(name: string) {
      const asked = answers().get(keyOf(name))
      if (asked) return asked.coming
      const answer: Answer<Value> = { coming: ask(name) }
      answers().set(keyOf(name), answer)
      answer.coming.then(
        value => {
          answer.value = value
        },
        () => {},
      )
      return answer.coming
    },
  }
}

/** The answer: nothing until it is here, and after a failure. Whoever is drawn later has it at once. */
export function useAskedOnce<Value>(answers: ReturnType<typeof askedOnce<Value>>, name = '') {
  const [value, setValue] = useState(() => answers.known(name))
  useEffect(() => {
    answers.get(name).then(setValue, () => {})
  }, [answers, name])
  return value
}
