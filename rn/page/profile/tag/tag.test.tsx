/*
 * Tests two things about tags: that a deleted one leaves the own record, and which id the tags are
 * asked for with. The first runs a whole page with its host, the second only the two hooks.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchUserTags } from '@/page/person/data/useFetchUserTags'

test('deleted tags leave every job and study of the own record, also two at once', async () => {
  const profile = await openPage('ContactDetail?uid=1001&dstu=1001')
  await profile.findByText(/次认可/)
  const tags = async () => {
    const { work_exp = [], education = [] } = (await getMyInfoPromise()) ?? {}
    return [...work_exp, ...education].map(({ tags = [] }) => tags)
  }
  const before = await tags()
  // Fewer than two tags would leave the case of two at once untested, so the length is checked
  // first.
  const gone = before.flat().slice(0, 2)
  expect(gone).toHaveLength(2)

  // Raised without waiting in between: if both removals began with the same record, the later one
  // would bring the other's tag back.
  for (const tag of gone)
    profile.host.raise('action.to.webview', { action: 'broadcast_tag_delete', data: { tag: { tag } } })
  await expect.poll(tags).toEqual(before.map(tags => tags.filter(tag => !gone.includes(tag))))
})

// An empty encoded id falls back to the `dstu` of the page's request, here 1005.
test.each([
  ['kt-5', 'kt-5'],
  ['', '1005'],
])('with the encoded id "%s" the tags of %s are asked for', async (encode_ktid, tagu) => {
  const asked: string[] = []
  startHost({
    answer(path) {
      if (path.includes('/profile/basic')) return { result: 'ok', data: { card: { encode_ktid } } }
      asked.push(path)
      return { result: 'ok', data: [] }
    },
  })
  const { result } = renderHook(() => [useFetchBasic().data, useFetchUserTags().data], {
    wrapper: inPage({ req: { component: 'ContactDetail', dstu: '1005' } }),
  })
  await expect.poll(() => result.current.every(Boolean)).toBe(true)
  // The closing & makes sure that the id ends there: 10051 would not match.
  expect(asked.at(-1)).toContain(`tagu=${tagu}&`)
})
