/*
 * Checks the store behind the post filters without drawing anything: first how a choice changes
 * the buttons and how it is cleared, then that a failed request leaves earlier options alone.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { FeedSearchSortStore } from '@/page/search/list/FeedSearchSortStore'

test('the buttons say what is chosen, and what they ask while that is the first option', async () => {
  const store = new FeedSearchSortStore()
  // With no options loaded there is no first one to return to, so this has to pass without effect.
  store.clearAll()
  expect(await store.setOptions()).toBe('ok')
  const initial = store.titleMap
  expect(initial.sortby).toEqual({ text: '排序', isActive: false })

  store.setSortItem('sortby', 'time')
  // A value that is not offered leaves the button as it was, but no option stays selected.
  store.setSortItem('filterby', 'unknown')
  expect(store.titleMap).toEqual({ ...initial, sortby: { text: '时间排序', isActive: true } })
  expect(store.typeOptions.some(({ selected }) => selected)).toBe(false)
  store.clearAll()
  expect([store.titleMap, store.sortby]).toEqual([initial, 'default'])
})

test('what is not answered changes nothing', async () => {
  const sortby = { title: '排序', options: [{ title: '最新', value: 'new' }] }
  // The reply has no type_filter, which is why typeOptions is still empty at the end.
  startHost({ answer: () => ({ result: 'ok', data: { sortby } }) })
  const store = new FeedSearchSortStore()
  await store.setOptions()
  startHost({ answer: () => ({ result: 'error', error_msg: '不行' }) })
  expect(await store.setOptions()).toBe('err')
  expect([store.sortOptions, store.typeOptions]).toEqual([[{ title: '最新', value: 'new', selected: true }], []])
})
