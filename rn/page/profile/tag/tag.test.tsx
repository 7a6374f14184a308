import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'

test('a deleted tag leaves every job and study of the own record', async () => {
  const profile = await openPage('ContactDetail?uid=1001&dstu=1001')
  await profile.findByText(/次认可/)
  const tags = async () => {
    const { work_exp = [], education = [] } = (await getMyInfoPromise()) ?? {}
    return [...work_exp, ...education].map(({ tags = [] }) => tags)
  }
  const before = await tags()
  const gone = before[0]?.[0] ?? ''
  expect(before.flat()).toContain(gone)

  profile.host.raise('action.to.webview', { action: 'broadcast_tag_delete', data: { tag: { tag: gone } } })
  await expect.poll(tags).toEqual(before.map(tags => tags.filter(tag => tag !== gone)))
})
