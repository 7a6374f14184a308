/*
 * Checks which handler and which style win in `Button`, what an unknown type falls back to, and
 * how quick taps are throttled. Styles are read from the rendered DOM, so the colours appear in
 * their computed form.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { Button } from '@/components/button/Button'

test('the click handler wins, also while loading; a disabled button calls none', () => {
  const onClick = vi.fn()
  // Serves as the losing `onPress` of the first button and as the `onClick` of the disabled one,
  // so a single check at the end covers both rules.
  const onPress = vi.fn()
  render(
    <>
      <Button loading onClick={onClick} onPress={onPress}>
        保存
      </Button>
      <Button disabled icon="add-friend" onClick={onPress}>
        好友
      </Button>
    </>,
  )
  for (const button of screen.getAllByRole('button')) fireEvent.click(button)
  // A click on the label has to bubble up to the button.
  fireEvent.click(screen.getByText('保存'))

  expect(onClick).toHaveBeenCalled()
  expect(onPress).not.toHaveBeenCalled()
})

test("the caller's style beats the type's frame, and the disabled look beats both", () => {
  // Sets one property that the disabled look leaves alone and one that it replaces.
  const style = { height: 20, backgroundColor: 'rgb(1, 2, 3)' }
  render(
    <>
      <Button type="button_l_exact_black_round" style={style}>
        可用
      </Button>
      <Button type="button_l_exact_black_round" style={style} disabled>
        停用
      </Button>
    </>,
  )
  const frameOf = (label: string) => getComputedStyle(screen.getByText(label).closest('[role=button]') as Element)
  expect(frameOf('可用')).toMatchObject({ height: '20px', backgroundColor: 'rgba(1, 2, 3, 1.00)' })
  // The height of 20 stays, while the ground is that of the disabled look.
  expect(frameOf('停用')).toMatchObject({ height: '20px', backgroundColor: 'rgba(238, 239, 247, 1.00)' })
})

test("of a server's type, the words that this version knows count", () => {
  // 'purple' is no known colour, yet the size `s` still gives its height of 32. The cast gets the
  // name past the type check.
  render(<Button type={'button_s_exact_purple_round' as never}>领取</Button>)
  expect(getComputedStyle(screen.getByRole('button', { name: '领取' })).height).toBe('32px')
})

test('the second tap of a double tap is ignored where that is asked for, on the icon too', () => {
  const onClick = vi.fn()
  render(
    <Button icon="tick" pressThrottle={500} onClick={onClick}>
      通过
    </Button>,
  )
  fireEvent.click(screen.getByText('通过'))
  // Follows the first click at once, well within the 500 ms. Label and icon share one handler, so
  // the throttle covers both.
  fireEvent.click(screen.getByRole('button').querySelector('img') as HTMLElement)
  expect(onClick).toHaveBeenCalledTimes(1)
})
