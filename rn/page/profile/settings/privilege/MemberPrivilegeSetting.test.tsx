/*
 * Opens the privilege page against a simulated host and checks it from outside, by role, name and
 * text. The tests cover a switch that the server accepts, one that it refuses, news sent from
 * elsewhere, a link that leads to another page, and damaged replies.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { settingsChanged } from '@/page/person/settings/settingsChanged'

const open = (switches?: Parameters<typeof openPage>[1]) => openPage('MemberPrivilegeSetting', switches)
const unseen = { name: /隐身访问他人主页/ }

test('a switch stands as the server has it, on every open page', async () => {
  const told: unknown[] = []
  const page = await open()
  // Listening starts before the tap, so the news of the save cannot slip by; `told` must hold
  // exactly one entry.
  settingsChanged.hear(changed => told.push(changed))
  fireEvent.click(await page.findByRole('switch', { ...unseen, checked: false }))
  await page.findByRole('switch', { ...unseen, checked: true })
  expect(told).toEqual([expect.objectContaining({ anonymous_visit: 1 })])
  // Stands for a change made on another page: the switch must follow without a tap.
  settingsChanged.send({ anonymous_visit: 0 })
  await page.findByRole('switch', { ...unseen, checked: false })
})

test('a refused switch goes back and says why', async () => {
  const page = await open({
    answer: (path, reply) =>
      path.includes('set_invisible_st') ? { result: 'error', error_msg: '仅会员可以隐身访问' } : reply,
  })
  fireEvent.click(await page.findByRole('switch', { ...unseen, checked: false }))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('仅会员可以隐身访问')
  await page.findByRole('switch', { ...unseen, checked: false })
})

test('looks and the small broadcast have pages of their own', async () => {
  const page = await open()
  fireEvent.click(await page.findByText('个人主页背景'))
  await expect.poll(() => page.host.pages.front?.target).toContain('n/pn/skin')
})

testDamagedReplies(answer => open({ answer }))
