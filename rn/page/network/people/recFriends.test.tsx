import { nextTap } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { RecFriendsBlock } from '@/page/network/people/RecFriendsBlock'

const friends = (count: number, first = 0) =>
  Array.from({ length: count }, (_, place) => ({ rec_uid: first + place, id: 1101, name: `人${first + place}` }))

async function openBlock(count: number, reply: object) {
  const asked: string[] = []
  const page = await openPage(<RecFriendsBlock friends={friends(count)} from="test" />, {
    answer(path, own) {
      if (!path.includes('get_rec_friend_card')) return own
      asked.push(path)
      return reply
    },
  })
  /** With a second tap in haste, under which the next person has come. */
  const close = (place: number) => {
    fireEvent.click(page.getByLabelText(`不再推荐人${place}`))
    fireEvent.click(page.getAllByLabelText(/^不再推荐/)[0] as HTMLElement)
  }
  const shown = () => page.getAllByText(/^人/).map(({ textContent }) => textContent)
  return { page, asked, close, shown }
}

test('whoever is closed makes room, and others are asked for once ten are left', async () => {
  const { page, asked, close, shown } = await openBlock(12, { result: 'ok', style73: { rec_friend: friends(10, 12) } })
  expect(shown()).toHaveLength(10)
  close(0)
  await nextTap()
  close(1)
  await nextTap()
  expect(shown()).toHaveLength(10)
  close(2)
  await nextTap()
  close(3)
  expect(shown()).toHaveLength(8)
  await page.findByText('人13')
  expect(shown()).toHaveLength(10)
  expect(asked).toHaveLength(1)
  expect(asked[0]).toContain('page=2')
})

test('the block that is closed stays away from the tab that is opened later', async () => {
  const page = await openPage('NetworkPage?isV7=0')
  fireEvent.click(await page.findByLabelText('七天内不再显示'))
  await expect.poll(() => page.queryByText('可能认识的人')).toBeNull()
  page.host.open('NetworkPage?isV7=0')
  const later = await page.openTop()
  const answers = () => page.host.log.entries.filter(({ title }) => title.includes('get_rec_friend_card'))
  await expect.poll(answers).toHaveLength(2)
  await later.findByText('去看看')
  expect(later.queryByText('可能认识的人')).toBeNull()
})

testDamagedReplies('get_rec_friend_card', answer => openPage('NetworkPage?isV7=0', { answer }))
