/*
 * Checks the marking of words in a text, by examples and by generated input. Marked runs must
 * survive untouched, so that marking twice equals marking once. Zero-width spaces disappear only
 * when there is a word to look for.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { highlight } from '@/core/util/highlight'

const red = (word: string) => `<dref t=0 cs=#ff001f>${word}</dref>`

// Found words keep the case of the text, and signs such as + or . are matched literally, so 'a.b'
// does not mark 'acb'.
test.each([
  ['React native', ['REACT', ''], `${red('React')} native`],
  ['C++ {x} a.b acb', ['c++', '{x}', 'a.b'], `${red('C++')} ${red('{x}')} ${red('a.b')} acb`],
  ['产\u200b品', ['产品'], red('产品')],
  ['产\u200b品', [''], '产\u200b品'],
  ['产\u200b品', undefined, '产\u200b品'],
  ['产品 <DREF t=1>产品\n$&</DREF> 产品', ['产品'], `${red('产品')} <DREF t=1>产品\n$&</DREF> ${red('产品')}`],
])('%j with the words %j is %j', (text, words, marked) => {
  expect(highlight(text, words)).toBe(marked)
})

test('the caller chooses the look', () => {
  // The $& must stay as written, which holds because the replacement comes from a function.
  expect(highlight('abc', ['b'], '<dref $& bf>')).toBe('a<dref $& bf>b</dref>c')
})

test('whatever stands in text and words, the text keeps its letters, and marking it again changes nothing', () => {
  // These signs have a meaning in patterns or replacements, or are the placeholder itself.
  const signs = ['a', 'B', '产', '\u200b', '$&', '\\', '(', '{2}', '/', '-', '^', ']']
  const anyText = fc.string({ unit: fc.constantFrom(...signs, '<dref t=1>', '</dref>') })
  const anyWord = fc.string({ unit: fc.constantFrom(...signs) })
  fc.assert(
    fc.property(anyText, fc.array(anyWord), (text, words) => {
      const marked = highlight(text, words, '<dref ?>')
      expect(highlight(marked, words, '<dref ?>')).toBe(marked)
      // An unchanged text may still hold zero-width spaces, and a text with its own tags would
      // lose them here, so both are left out.
      if (marked !== text && !text.includes('dref')) {
        expect(marked.replace(/<dref \?>|<\/dref>/g, '')).toBe(text.replaceAll('\u200b', ''))
      }
    }),
  )
})
