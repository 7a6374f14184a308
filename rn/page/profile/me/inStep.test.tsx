/*
 * Walks through several pages that lie over each other, changes something on the front one and
 * then looks at those beneath. The covered pages stay open throughout, so what they show at the
 * end has reached them without a new opening.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

test('a card that is saved from a task shows on the profile and on the own tab, and the task is gone from both', async () => {
  // The handles tab, profile and card stay bound to their own pages, so a covered page can still
  // be searched.
  const tab = await openPage('MinePage')
  await tab.findByText('完善基本资料')
  fireEvent.click(tab.getByLabelText('我的头像'))
  const profile = await tab.openTop()
  fireEvent.click(await profile.findByText('完善'))
  const card = await tab.openTop()
  fireEvent.click(await card.findByLabelText('真实姓名 林晚'))
  fireEvent.click(await card.findByText('知道了'))
  fireEvent.change(await card.findByLabelText('姓名'), { target: { value: '林小晚' } })
  fireEvent.click(card.getAllByText('保存').at(-1) as HTMLElement)
  fireEvent.click(await card.findByLabelText('家乡 请选择'))
  // The choices are looked for in the whole document and not within the card.
  fireEvent.click(await screen.findByText('浙江'))
  fireEvent.click(await screen.findByText('宁波'))
  await card.findByLabelText(/^家乡 浙江/)
  passTime(1000)
  // getByText fails on more than one match, so the editor's own button must be gone by now.
  fireEvent.click(card.getByText('保存'))

  await profile.findAllByText('林小晚')
  // The name and the task need not change at the same moment, so the task gets a wait of its own.
  await waitFor(() => expect(profile.queryByText('完善基本资料')).toBeNull())
  await tab.findByText('林小晚')
  tab.host.back()
  await tab.findByText('认证职业身份')
  expect(tab.queryByText('完善基本资料')).toBeNull()
})

test('a gift that is given in the ranking hangs on the profile beneath', async () => {
  const friend = await openPage('ContactDetail?uid=1004&dstu=1004')
  await friend.findByText('24个礼物')
  friend.host.open('GiftRankingPage')
  const ranking = await friend.openTop()
  fireEvent.click(await ranking.findByText('送礼给榜首贺知遥'))
  await answerHost(friend.host, '一朵玫瑰，背包有 9 件')
  friend.host.back()
  await friend.findByText('25个礼物')
})
