/*
 * Opens another member's profile with the server's collect switch on or off and taps the icon that
 * results: 收藏 when on, 关注 when off.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const open = (updated: boolean, asked: string[]) =>
  openPage('ContactDetail?uid=1005&dstu=1005', {
    // Notes every path, and replaces only the reply that decides between collecting and following.
    answer(path, reply) {
      asked.push(path)
      return path.includes('get_network_collect_version_status') ? { result: 'ok', data: { updated } } : reply
    },
  })

test.each([
  [true, '收藏', /^收藏成功/],
  [false, '关注', /^关注成功/],
])('the icon of the title bar, where people are collected: %s', async (updated, label, done) => {
  const asked: string[] = []
  const profile = await open(updated, asked)
  const icon = await profile.findByLabelText(label)
  // Two taps in a row must still send one request.
  fireEvent.click(icon)
  fireEvent.click(icon)
  await profile.findByLabelText(`取消${label}`)
  expect(profile.host.overlays.toast?.text).toMatch(done)
  expect(asked.filter(path => /collect\/contact\/add|cue_one/.test(path))).toHaveLength(1)
})
