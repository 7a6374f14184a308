/*
 * Checks where ImageTitle first puts its picture: beside a title of two characters, but pulled
 * back over the end of one with ten.
 */
import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ImageTitle } from '@/components/text/ImageTitle'
import rank from '@/resource/kit/badge/rank.png'

test.each([
  ['榜单', false],
  ['年度最佳雇主评选结果', true],
])('before it is measured, the picture beside %s lies over its end: %s', (text, isOver) => {
  render(<ImageTitle text={text} imgSource={rank} />)
  const picture = screen.getByText(text).nextElementSibling as Element
  // A negative left margin counts as lying over the text; an empty one is read as 0.
  expect(Number.parseFloat(getComputedStyle(picture).marginLeft || '0') < 0).toBe(isOver)
})
