/*
 * Checks which parts of a text are marked, by drawing it with a highlight colour of its own and
 * reading the colours back. Each case compares one string, in which the marked runs stand between
 * < and >.
 */
import { render } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { expect, test } from 'vitest'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'

type Given = Pick<ComponentProps<typeof KeywordHighlightText>, 'text' | 'keywords' | 'ignoreCase'>

/** The text as it is drawn, its marked words in brackets. */
function draw(given: Given) {
  const { container } = render(<KeywordHighlightText {...given} highlightColor="rgb(1, 2, 3)" />)
  const line = container.firstElementChild as HTMLElement
  // Without a match the component draws the text straight into the line, with no runs inside, so
  // the line itself is the one run.
  const runs = line.children.length ? [...line.children] : [line]
  return runs
    .map(run => (getComputedStyle(run).color === 'rgba(1, 2, 3, 1.00)' ? `<${run.textContent}>` : run.textContent))
    .join('')
}

// “产品” is listed before “产品经理” and both begin at the same place, so it wins and “经理” stays plain.
// The “.” finds nothing, as it is no wildcard here, and blank keywords are dropped.
test.each<[Given, string]>([
  [{ text: 'React 与 react', keywords: 'react' }, '<React> 与 <react>'],
  [{ text: 'React 与 react', keywords: 'react', ignoreCase: false }, 'React 与 <react>'],
  [{ text: '会 C++ 和 C', keywords: ['c++', '.'] }, '会 <C++> 和 C'],
  [{ text: '产品经理助理', keywords: ['产品', '产品经理', '助理'] }, '<产品>经理<助理>'],
  [{ text: '前端 开发', keywords: [' ', ''] }, '前端 开发'],
  [{ text: null, keywords: '前端' }, ''],
])('%j is drawn as %s', (given, drawn) => {
  expect(draw(given)).toBe(drawn)
})
