/*
 * Tests when a like is celebrated and when a press is let through. `Post` holds the like and lets
 * two buttons change it, so the same change can come from the like button or from outside. The
 * number of drawings per component tells whether `Jump` appeared.
 */
import { countRenders } from '@test/countRenders'
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { ConfigAnimationButtonCore } from '@/components/motion/ConfigAnimationButtonCore'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'

function Post() {
  const [isLiked, setLiked] = useState(false)
  const change = () => setLiked(!isLiked)
  return (
    <>
      <LikeAnimationButtonCore isLiked={isLiked} onPress={change} />
      <button type="button" onClick={change}>
        elsewhere
      </button>
    </>
  )
}

test('a like given here is a joy, in one drawing; one from elsewhere or taken back is none', async () => {
  render(<Post />)
  // A name given as a string must match in full, so '点赞' does not find the button called '取消点赞'.
  const tap = (name: string) => countRenders(() => fireEvent.click(screen.getByRole('button', { name })))

  expect(await tap('点赞')).toMatchObject({ LikeAnimationButtonCore: 1, Jump: 1 })
  expect(await tap('取消点赞')).not.toHaveProperty('Jump')
  expect(await tap('elsewhere')).not.toHaveProperty('Jump')
  // The press elsewhere did set the like, so the missing `Jump` is not due to a missing change.
  screen.getByRole('button', { name: /^取消点赞/ })
})

test('a like button with its own pictures can refuse the press', () => {
  const press = vi.fn()
  const data = { pre_icon: { uri: 'a.png', width: 18, height: 18 }, post_icon: { uri: 'b.png' } }
  const button = (allowed: boolean) => (
    <ConfigAnimationButtonCore data={data} isLiked={false} validator={() => allowed} onPress={press} />
  )
  const { rerender } = render(button(false))
  fireEvent.click(screen.getByRole('button'))
  expect(press).not.toHaveBeenCalled()
  // The same button, now allowed: the earlier refusal must not stick.
  rerender(button(true))
  fireEvent.click(screen.getByRole('button'))
  expect(press).toHaveBeenCalledOnce()
})
