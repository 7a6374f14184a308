/*
 * Feeds `useTruncation` made-up line layouts, one after another, and checks how many characters it
 * keeps for two lines.
 */
import { act, renderHook } from '@testing-library/react'
import type { TextLayoutEvent } from 'react-native'
import { expect, test } from 'vitest'
import { useTruncation } from '@/components/richText/useTruncation'

/**
 * About 2.9 font sizes wide: three dots at 0.3 and two Chinese letters at 1. Making room for it
 * takes three Chinese letters.
 */
const ending = '...全文'

test('a text gives way to its ending until both fit', () => {
  const { result, rerender } = renderHook(({ text }) => useTruncation(text, 2, 25, ending), {
    initialProps: { text: '一二三四五六七八九十甲乙丙丁' },
  })
  const layOut = (...lines: string[]) => {
    const event = { nativeEvent: { lines: lines.map(text => ({ text })) } } as TextLayoutEvent
    act(() => result.current.measured?.onTextLayout?.(event))
    return result.current.length
  }

  const whole = ['一二\ufffc三四五', '六七八九十', '甲乙丙丁']
  expect(layOut(...whole)).toBe(7)
  // The platform may tell of the whole text once more.
  expect(layOut(...whole)).toBe(7)
  expect(layOut('一二\ufffc三四五', `六七${ending}`)).toBe(7)
  // The ending has spilled into a third line, so three more letters go: seven becomes four.
  expect(layOut('一二\ufffc三四五', '六七...', '全文')).toBe(4)

  // A new text discards the old cut.
  rerender({ text: '短' })
  expect(layOut('短')).toBeUndefined()
  // The second line ends a paragraph, so only the line break is trimmed: `短\n文` has three
  // characters.
  expect(layOut('短\n', '文\n', '字')).toBe(3)
})
