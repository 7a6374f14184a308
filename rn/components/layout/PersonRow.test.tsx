/*
 * Checks that a row and the button inside it keep their taps apart, by counting the calls of two
 * mock handlers after each click.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { FollowPill } from '@/components/button/FollowPill'
import { PersonRow } from '@/components/layout/PersonRow'

test('a tap on a row opens the person, one on its button does only what the button says', () => {
  const open = vi.fn()
  const follow = vi.fn()
  const person = { name: '林晚', company: '云杉科技', position: '产品总监' }
  render(<PersonRow person={person} right={<FollowPill followed={false} onPress={follow} />} onPress={open} />)

  // The pill sits inside the pressable row, so a click that went on to the row would make the
  // counts [1, 1] here.
  fireEvent.click(screen.getByRole('button', { name: '关注' }))
  expect([follow, open].map(told => told.mock.calls.length)).toEqual([1, 0])
  // The company has no handler of its own, so this click has to reach the row. The mocks are not
  // reset, so follow still counts 1 from before.
  fireEvent.click(screen.getByText('云杉科技'))
  expect([follow, open].map(told => told.mock.calls.length)).toEqual([1, 1])
})
