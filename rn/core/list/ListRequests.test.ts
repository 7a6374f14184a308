/*
 * Plays scripts of steps against one `ListRequests` and compares what its callers received, in
 * order, with what is expected. `play` keeps the resolvers of each request under its name, so a
 * script decides when and in which order answers come.
 */
import { expect, test } from 'vitest'
import { ListRequests } from '@/core/list/ListRequests'

type Step = `${'first' | 'next'} ${string}` | `${'answer' | 'fail'} ${string}` | 'drop'

/** Answers what reached the list, in this order. */
async function play(steps: Step[]) {
  const requests = new ListRequests()
  const asked: Record<string, { resolve: (answer: string) => void; reject: (error: string) => void }> = {}
  const reached: string[] = []
  for (const step of steps) {
    const [what, name = ''] = step.split(' ')
    const ask = () =>
      new Promise<string>((resolve, reject) => {
        asked[name] = { resolve, reject }
      })
    if (what === 'drop') requests.drop()
    // A next page that was refused never called `ask` and has no entry here: after 'next 1', 'next
    // 2' the step 'answer 2' does nothing.
    if (what === 'answer') asked[name]?.resolve(name)
    if (what === 'fail') asked[name]?.reject(`${name} failed`)
    if (what === 'first' || what === 'next') {
      // A void request resolves with `undefined`, which must not count as an answer.
      requests[what](ask).then(
        answer => void (answer && reached.push(answer)),
        error => void reached.push(error),
      )
    }
    // The timer fires after the pending promise callbacks, so each step takes full effect before
    // the next: 'answer a' has to void page 1 before 'next 2' is asked, or that would be refused.
    await new Promise(resolve => setTimeout(resolve))
  }
  return reached
}

test.each<[string, Step[], string[]]>([
  ['the latest first page counts', ['first a', 'first b', 'answer b', 'answer a'], ['b']],
  ['an older first page fails in silence', ['first a', 'first b', 'fail a', 'answer b'], ['b']],
  ['a next page belongs to the list it was asked for', ['next 1', 'first a', 'answer a', 'answer 1'], ['a']],
  ['a refresh that fails leaves the next page alone', ['next 1', 'first a', 'fail a', 'answer 1'], ['a failed', '1']],
  ['a next page is asked once', ['next 1', 'next 2', 'answer 2', 'answer 1'], ['1']],
  ['after its failure it is asked again', ['next 1', 'fail 1', 'next 2', 'answer 2'], ['1 failed', '2']],
  [
    'after a refresh the next page need not wait for the old one',
    ['next 1', 'first a', 'answer a', 'next 2', 'answer 1', 'answer 2'],
    ['a', '2'],
  ],
  ['what was dropped is silent', ['first a', 'next 1', 'drop', 'fail a', 'answer 1'], []],
])('%s', async (_, steps, reached) => {
  expect(await play(steps)).toEqual(reached)
})
