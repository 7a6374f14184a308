/*
 * Checks that the height comes from the measured width and the picture's own proportions, and that
 * an answer for an earlier `uri` is dropped.
 */
import { layOut } from '@test/layOut'
import { act, render } from '@testing-library/react'
import { Image } from 'react-native'
import { expect, test, vi } from 'vitest'
import { AutoHeightImage } from '@/components/layout/AutoHeightImage'

test('a picture keeps its proportions, whatever older ones answer late', () => {
  // Keeps each answer back by its `uri`, so that the test can give them in the wrong order.
  const answers: Record<string, (width: number, height: number) => void> = {}
  vi.spyOn(Image, 'getSize').mockImplementation(((uri: string, answer: () => void) => {
    answers[uri] = answer
  }) as typeof Image.getSize)
  const { container, rerender } = render(<AutoHeightImage uri="old.png" />)
  const height = () => getComputedStyle(container.firstElementChild?.firstElementChild as Element).height

  layOut(container.firstElementChild, { width: 200 })
  // The width is known by now but the proportions are not, so the height stays 0.
  expect(height()).toBe('0px')
  rerender(<AutoHeightImage uri="new.png" />)
  act(() => answers['new.png']?.(100, 50))
  act(() => answers['old.png']?.(100, 300))
  // 50 / 100 of a width of 200 is 100. The old picture's answer would have made it 600.
  expect(height()).toBe('100px')
})
