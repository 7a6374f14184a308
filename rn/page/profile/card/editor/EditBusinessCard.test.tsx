import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const toast = ({ host }: OpenedPage) => host.overlays.toast?.text

async function writeName(card: OpenedPage, name: string) {
  fireEvent.change(await card.findByLabelText('姓名'), { target: { value: name } })
  fireEvent.click(card.getAllByText('保存').at(-1) as HTMLElement)
}

test('a changed name stands on the open profile', async () => {
  const profile = await openPage('ContactDetail?uid=1001&dstu=1001')
  await profile.findAllByText('林晚')
  profile.host.open('EditBusinessCard?showHeadline=true')
  const card = await profile.openTop()
  fireEvent.click(await card.findByRole('button', { name: /真实姓名.*林晚/ }))
  fireEvent.click(await card.findByText('知道了'))
  await writeName(card, '林 Wan')
  await waitFor(() => expect(toast(card)).toBe('姓名字段填写格式有误，请修改后提交～'))
  await writeName(card, '林小晚')
  await card.findByRole('button', { name: /真实姓名.*林小晚/ })
  expect(profile.queryByText('林小晚')).toBeNull()

  fireEvent.click(card.getByText('保存'))
  await profile.findAllByText('林小晚')
  await waitFor(() => expect(profile.host.pages.front?.react_id).toBe(profile.react_id))
})

test('what was typed outlives a refusal and news of the own record, and leaving asks', async () => {
  const below = await openPage('AccountSettings', {
    answer: (path, reply) =>
      path.includes('update_business_card') ? { result: 'error', error_msg: '稍后再试' } : reply,
  })
  below.host.open('EditBusinessCard?showHeadline=true&profile_privacy_protect=1')
  const card = await below.openTop()
  fireEvent.click(await card.findByRole('button', { name: '真实姓名 林晚' }))
  await writeName(card, '林小晚')
  await card.findByText('林小晚')
  fireEvent.click(card.getByText('保存'))
  await waitFor(() => expect(toast(card)).toBe('稍后再试'))
  card.host.raise('action.to.webview', {
    action: 'User_Info_Changed',
    data: { id: 1001, realname: '林晚', email: 'a@b.cn' },
  })
  await card.findByText('林小晚')
  card.host.back()
  await waitFor(() => expect(card.host.overlays.shown.at(-1)).toMatchObject({ kind: 'dialog' }))
  await answerHost(card.host)
  await waitFor(() => expect(card.host.pages.pages.some(({ react_id }) => react_id === card.react_id)).toBe(false))
})

testDamagedReplies('get_self_suspect_info', answer => openPage('EditBusinessCard?showHeadline=true', { answer }))
