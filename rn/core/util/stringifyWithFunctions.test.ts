/*
 * Checks the text by running it as code, by comparing it letter for letter, and with random texts
 * built to resemble the marker.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { stringifyWithFunctions } from '@/core/util/stringifyWithFunctions'

test('a page that runs the text gets the functions, each with its lines and quotes', () => {
  // Line breaks are taken out of the source, so a statement in a body needs its semicolon.
  const make = (body: string) => new Function('name', body)
  const text = stringifyWithFunctions({
    title: '产品',
    greet: make('const hi = "你好";\nreturn hi + name'),
    list: [make("return name + '!'")],
  })
  const { title, greet, list } = new Function(`return ${text}`)()
  expect([title, greet('a'), list[0]('b')]).toEqual(['产品', '你好a', 'b!'])
})

// A capital U starts no escape, so \Ubeef stays while %2F becomes a slash.
test.each([
  [{ text: 'a%u4ea7%41\u0001' }, '{"text":"a产A\u0001"}'],
  [{ text: 'C:\\Ubeef\\%2F' }, '{"text":"C:\\\\Ubeef\\\\/"}'],
  [undefined, 'undefined'],
])('%j is written as %j', (value, text) => {
  expect(stringifyWithFunctions(value)).toBe(text)
})

test('a text that looks like the mark of a function does no harm', () => {
  const text = fc.string({ unit: fc.constantFrom('~--demo--~', '"', '\\', '\n', 'a') })
  // Returning at all matters here too: the loop has to stop once a pass changes nothing.
  fc.assert(fc.property(text, text, (a, b) => stringifyWithFunctions({ a, [b]: () => a }).includes('=>')))
})
