/*
 * Checks on a small page with two circles and a cover switch when a tip counts as seen. One run
 * covers the tip early, lets it come back, and leaves it after a second.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { Button } from '@/components/button/Button'
import { CircleTipsOnce } from '@/page/content/circle/item/CircleTipsOnce'

function Circles() {
  const [id, setId] = useState(301)
  const [isCovered, cover] = useState(false)
  return (
    <>
      <CircleTipsOnce id={id} isCovered={isCovered} tips={`圈子 ${id}`} />
      {[301, 302].map(other => (
        <Button key={other} onClick={() => setId(other)}>{`去 ${other}`}</Button>
      ))}
      <Button onClick={() => cover(!isCovered)}>窗口</Button>
    </>
  )
}

test('each circle shows its tip until it was seen, and none stays when the member goes to another one', async () => {
  const page = await openPage(<Circles />)
  await page.findByText('圈子 301')
  // Covered before the clock has moved a second, so the tip hides without a mark and has to come
  // back.
  fireEvent.click(page.getByText('窗口'))
  expect(page.queryByText('圈子 301')).toBeNull()
  fireEvent.click(page.getByText('窗口'))
  await page.findByText('圈子 301')
  // Reaches the 1000 from which hiding writes the mark, so leaving 301 now counts as having seen
  // it.
  passTime(1000)
  fireEvent.click(page.getByText('去 302'))
  await page.findByText('圈子 302')
  fireEvent.click(page.getByText('去 301'))
  // Matches the tips of both circles; the buttons begin with another word.
  await expect.poll(() => page.queryByText(/^圈子/)).toBeNull()
})
