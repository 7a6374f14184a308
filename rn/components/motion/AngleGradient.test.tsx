/*
 * Checks the gradient in two steps: first the ends that `gradientPoints` finds for an angle, then
 * the CSS image that the rendered box gets.
 */
import { render } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { gradientPoints } from '@/components/motion/gradientPoints'

// Full turns drop out, so 405 acts as 45. Whatever is not a usable number, even '90' as text,
// gives the line along the top edge.
test.each([
  [30, [0.2113, 1], [0.7887, 0]],
  [405, [0, 1], [1, 0]],
  [100, [0, 0.4118], [1, 0.5882]],
  [-90, [1, 0.5], [0, 0.5]],
  [340, [0.682, 1], [0.318, 0]],
  [Number.NaN, [0, 0], [1, 0]],
  ['90', [0, 0], [1, 0]],
])('a gradient at %s degrees runs from %j to %j', (degree, start, end) => {
  const line = gradientPoints(degree)
  const places = [line.start.x, line.start.y, line.end.x, line.end.y]
  expect(places).toEqual([...start, ...end].map(place => expect.closeTo(place, 4)))
})

const colors = ['red', 'lime', 'blue']
const box = { width: 300, height: 100 }

// The size in the style stands in for a measured one. The stop at 0.9 of a line that covers half
// the box lands on 45%. The diagonal of 300 by 100 is 90 + atan(100 / 300), or 108.435 degrees.
test.each([
  ['across', { degree: 90 }, 'linear-gradient(90deg, red 0%, lime 50%, blue 100%)'],
  ['down, as nothing is said', { degree: 0 }, 'linear-gradient(180deg, red 0%, lime 50%, blue 100%)'],
  [
    'between two points inside',
    { start: { x: 0.2, y: 0 }, end: { x: 0.2, y: 0.5 }, locations: [0, 0.9, 1] },
    'linear-gradient(180deg, red 0%, lime 45%, blue 50%)',
  ],
  // The diagonal of the box, not 135 degrees.
  ['from corner to corner', { degree: 135 }, 'linear-gradient(108.435deg, red 0%, lime 50%, blue 100%)'],
])('a gradient %s', (_name, line, image) => {
  const { container } = render(<AngleGradient {...line} colors={colors} style={box} />)
  expect((container.firstChild as HTMLElement).style.backgroundImage).toBe(image)
})
