/*
 * Pins down which native call measure relies on for each platform and app version, and how
 * measureLayout settles with and without a view.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { measure, measureLayout } from '@/components/layout/measure'

/**
 * The two methods answer with different numbers, so the result tells which one was called.
 */
const view: Parameters<typeof measure>[0] = {
  measure: answer => answer(1, 2, 30, 40, 101, 202),
  measureInWindow: answer => answer(11, 22, 30, 40),
}

// 5.2.16 is the first iOS version on the window path. 5.10.0 guards the comparison: as plain text
// it would sort before 5.2.16.
test.each([
  ['ios', '5.2.15', [1, 2, 30, 40, 101, 202]],
  ['ios', '5.2.16', [11, 22, 30, 40, 11, 22]],
  ['ios', '5.10.0', [11, 22, 30, 40, 11, 22]],
  ['android', '5.2.15', [11, 22, 30, 40, 11, 22]],
] as const)('on %s, version %s, a view measures %j', (platform, version, place) => {
  // Has to come before measure, which reads platform and version when it is called.
  startHost({ platform, version })
  const answer = vi.fn()
  measure(view, answer)
  expect(answer.mock.calls).toEqual([place])
})

// Calling a method on null throws inside the promise's executor, and that turns into a rejection.
test('a view that is not there cannot be measured', async () => {
  await expect(measureLayout(view)).resolves.toEqual({ width: 30, height: 40, pageX: 11, pageY: 22 })
  await expect(measureLayout(null as never)).rejects.toThrow()
})
