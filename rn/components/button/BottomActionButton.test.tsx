/*
 * Checks that `disable` changes only the look of the button, and that its fallbacks hold for odd
 * props.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { BottomActionButton } from '@/components/button/BottomActionButton'

test('a disabled button looks so, and leaves it to its caller what a press does', () => {
  const onPress = vi.fn()
  // The text '60' is no number, so the height falls back to 52; `bottom={0}` is one, so the block
  // is still pinned.
  render(<BottomActionButton disable text="提交" height={'60' as never} bottom={0} onPress={onPress} />)
  const button = screen.getByRole('button')
  fireEvent.click(button)
  expect(onPress).toHaveBeenCalled()
  expect(getComputedStyle(button)).toMatchObject({ height: '52px', backgroundColor: 'rgba(240, 240, 240, 1.00)' })
  expect(getComputedStyle(button.parentElement as Element)).toMatchObject({ position: 'absolute', bottom: '0px' })
})
