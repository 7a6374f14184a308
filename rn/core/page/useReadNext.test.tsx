/*
 * Checks that focus moves to the text which replaces a pressed button. The hook's value turns from
 * false to true in the same drawing that puts the text in place, so its effect finds the view
 * already there.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { useReadNext } from '@/core/page/useReadNext'

function Request() {
  const [isAccepted, accept] = useState(false)
  const answer = useReadNext(isAccepted)
  return isAccepted ? (
    <Text ref={answer as never}>已通过</Text>
  ) : (
    <KTTouchableOpacity accessibilityLabel="通过" onPress={() => accept(true)} />
  )
}

test('what takes the place of a pressed button is read next', () => {
  render(<Request />)
  // The button holds the focus first, as it would for someone using a screen reader; removing it
  // would otherwise leave the focus on nothing in particular.
  screen.getByRole('button').focus()
  fireEvent.click(screen.getByRole('button'))
  expect(document.activeElement?.textContent).toBe('已通过')
})
