/*
 * Calls the three computing functions directly on plain objects. Each changes the children in
 * place, so the tests read the shares and edges from the same objects that they passed in.
 */
import { expect, test } from 'vitest'
import {
  computeHostIntesections,
  computeScrollViewIntersections,
  computeVirtualListIntesections,
} from '@/core/exposure/intersections'

/**
 * Starts with a share of 0.5 and edges of 1, so that in the first two tests a child still at 0.5
 * is one that the computing left alone.
 */
const child = (x: number, y: number, width: number, height: number) => ({
  layout: { x, y, width, height },
  intersection: [1, 1, 1, 1, 1, 1],
  currIntersectionPercent: 0.5,
})
const shares = (children: Record<string, { currIntersectionPercent: number }>) =>
  Object.values(children).map(({ currIntersectionPercent }) => currIntersectionPercent)

test('in a virtual list the header is always in view, and the rows as the list says', () => {
  const children = {
    header: child(0, 0, 9, 9),
    a: child(0, 10, 20, 30),
    b: child(0, 40, 9, 9),
    c: child(0, 50, 9, 9),
    d: child(0, 60, 9, 9),
  }
  const changedTokens = [
    { key: 'a', isViewable: true },
    { key: 'b', isViewable: false },
    { key: 'c', isViewable: true },
    { key: 'unknown', isViewable: true },
  ]
  const temp = { changedTokens, listHeaderComponentInviewKey: 'header' }
  computeVirtualListIntesections({ children, ignoredChildren: { c: true }, temp })

  // The header counts without a token; c has one but is ignored, and d has none, so both keep 0.5.
  expect(shares(children)).toEqual([1, 1, 0, 0.5, 0.5])
  // Right is 0 + 20 and bottom 10 + 30. The last two stay 0, as width and height are not worked
  // out here.
  expect(children.a.intersection).toEqual([0, 20, 10, 40, 0, 0])
  expect(children.b.intersection).toEqual([0, 0, 0, 0, 0, 0])
})

test('with the page, all are in view while it is in front', () => {
  const children = { a: child(0, 0, 9, 9), ignored: child(0, 0, 9, 9) }
  const state = { children, ignoredChildren: { ignored: true } }
  computeHostIntesections({ ...state, temp: { hostState: 'running' } })
  expect(shares(children)).toEqual([1, 0.5])
  computeHostIntesections({ ...state, temp: { hostState: 'paused' } })
  expect(shares(children)).toEqual([0, 0.5])
})

test('in a scroll view, the share of their area that can be seen', () => {
  const children = {
    whole: child(0, 100, 50, 50),
    half: child(0, 50, 50, 100),
    corner: child(75, 175, 50, 50),
    above: child(0, 0, 50, 50),
    lineInside: child(0, 200, 100, 0),
    lineBelow: child(0, 201, 100, 0),
  }
  // It shows 100 to 200 downwards. The corner has 25 of 50 seen each way, so 0.5 * 0.5 = 0.25. A
  // line at 200 just touches the lower edge and counts as whole, one at 201 does not.
  const viewport = { x: 0, y: 100, width: 100, height: 100 }
  computeScrollViewIntersections({ children, ignoredChildren: {}, temp: { viewport } })
  expect(shares(children)).toEqual([1, 0.5, 0.25, 0, 1, 0])
})
