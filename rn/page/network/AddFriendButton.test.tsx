/*
 * Checks that buttons for the same member change together, whether the request came from one of
 * them or from a broadcast.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AddFriendButton } from '@/page/network/AddFriendButton'
import { addFriendRequestSent } from '@/page/network/friendBroadcasts'

const button = (id: number, buttonText: string) => (
  <AddFriendButton contact={{ id, ktid: id }} buttonText={buttonText} />
)

test('a button says that the member was asked, from here or from elsewhere', async () => {
  const page = await openPage(
    <>
      {button(1005, '加陈述白')}
      {button(1005, '也是他')}
      {button(1006, '加高屿')}
    </>,
  )
  fireEvent.click(page.getByText('加陈述白'))
  // Only the first button was pressed, yet both for 1005 change; the one for 1006 keeps its label.
  await expect.poll(() => page.container.textContent).toBe('已申请已申请加高屿')

  // Web pages send ids as texts.
  addFriendRequestSent.send('1006')
  await expect.poll(() => page.container.textContent).toBe('已申请已申请已申请')
})
