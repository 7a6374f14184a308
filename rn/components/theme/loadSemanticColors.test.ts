/*
 * Checks how requests for colours are shared, remembered and repeated, with a host whose answers
 * are held back in a list and given by hand.
 */
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { loadSemanticColors } from '@/components/theme/loadSemanticColors'

const colors = { 'bg-page': '#101010' }

test('callers of one mode share one answer of the host, and none hears before its call returns', async () => {
  const answers: ((given: unknown) => void)[] = []
  NativeModules.KeltoNative.getSemanticColors = (_mode: string, answer: (given: unknown) => void) =>
    answers.push(answer)
  const heard: string[] = []
  const ask = (name: string, mode: 'light' | 'dark' = 'dark') => loadSemanticColors(() => heard.push(name), mode)

  ask('unheard')
  // No colours can be read from this, so nobody is called and nothing is remembered. The next call
  // has to ask the host again, which is the second entry in the list.
  answers[0]?.('no colours')
  ask('first')
  ask('second')
  answers[1]?.(JSON.stringify(colors))
  ask('late')
  // “late” is served from memory, but only on a later turn, so it is still missing here.
  expect(heard).toEqual(['first', 'second'])
  await vi.waitFor(() => expect(heard).toEqual(['first', 'second', 'late']))
  expect(answers).toHaveLength(2)

  ask('other mode', 'light')
  expect(answers).toHaveLength(3)

  delete NativeModules.KeltoNative.getSemanticColors
  expect(ask('nobody')).toBe(false)
})

// Needs an empty memory: the dark answer and the open light request of the test above would make
// both calls return true.
test('a host that fails has none to give, and is asked anew', () => {
  const ask = vi.fn(() => {
    throw new Error('broken')
  })
  NativeModules.KeltoNative.getSemanticColors = ask
  expect([loadSemanticColors(), loadSemanticColors()]).toEqual([false, false])
  expect(ask).toHaveBeenCalledTimes(2)
})
