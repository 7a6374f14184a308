/*
 * Checks how a score is split into stars, and how wide `HeaderBgBlock` draws its filled capsule
 * for a number of marks and completed steps.
 */
import { render } from '@testing-library/react'
import { Dimensions } from 'react-native'
import { expect, test } from 'vitest'
import { starFill, stars } from '@/components/choice/stars'
import { HeaderBgBlock } from '@/components/layout/HeaderBgBlock'

test.each([
  [3.5, 'full full full half empty'],
  [3.4, 'full full full empty empty'],
  [0, 'empty empty empty empty empty'],
])('a score of %f fills the stars: %s', (score, fills) => {
  expect(stars.map(star => starFill(star, score)).join(' ')).toBe(fills)
})

const track = Dimensions.get('window').width - 32

// The fill starts at 24 and grows by (track - 24) / (marks - 1) a step, never past the track. With
// a track of 343, one of three steps gives 319 / 2 + 24 = 183.5. A single mark stays at 24.
test.each([
  ['nothing of four steps', 4, 0, 24],
  ['one of three steps', 3, 1, (track - 24) / 2 + 24],
  ['all but the last step', 4, 3, track],
  ['all steps', 4, 4, track],
  ['nothing of one step', 1, 0, 24],
])('with %s done, the capsule is filled to the mark at hand', (_name, marks, completeStep, width) => {
  const markConfig = Array.from({ length: marks }, () => ({ icon: 'step.png' }))
  const { container } = render(<HeaderBgBlock markConfig={markConfig} completeStep={completeStep} />)
  const fill = container.firstElementChild?.firstElementChild as Element
  expect(getComputedStyle(fill).width).toBe(`${width}px`)
})
