import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const open = (updated: boolean) =>
  openPage('ContactDetail?uid=1005&dstu=1005', {
    answer: (path, reply) =>
      path.includes('get_network_collect_version_status') ? { result: 'ok', data: { updated } } : reply,
  })

test.each([
  [true, '收藏', /^收藏成功/],
  [false, '关注', /^关注成功/],
])('the icon of the title bar, where people are collected: %s', async (updated, label, done) => {
  const profile = await open(updated)
  fireEvent.click(await profile.findByLabelText(label))
  await profile.findByLabelText(`取消${label}`)
  expect(profile.host.overlays.toast?.text).toMatch(done)
})
