/*
 * Checks the collection page as a member sees it, then its store through a run of replies.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { CollectionListStore } from '@/page/content/feed/pages/collection/CollectionListStore'

test('a collection shows its posts, real-name and anonymous', async () => {
  const page = await openPage('CollectionList?id=1&title=周末慢慢读')
  await page.findByText('周末慢慢读')
  await page.findByText('乔北望')
  await page.findByText('需求粉碎机', { exact: false })
})

test('what was loaded stays when the collection later comes back empty, or not at all', async () => {
  let contents: unknown = [{ id: 7, style1: { text: '正文' } }]
  // `contents` is read when the request comes, so assigning it below changes the next reply.
  const answer = (path: string, reply: unknown) =>
    path.includes('get_contents_by_id') ? { result: 'ok', contents } : reply
  startHost({ answer })
  const store = new CollectionListStore()
  expect([store.list, store.loaderStatus]).toEqual([null, 'loading'])

  // The order matters: the first reply fills the list, and the two after it may change only the
  // status. Post 7 must still be there.
  for (const [next, status] of [
    [contents, 'success'],
    [[], 'empty'],
    [undefined, 'error'],
  ]) {
    contents = next
    await store.getCollectionList({ id: 1 })
    expect([store.loaderStatus, store.list]).toMatchObject([status, [{ id: 7 }]])
  }
})
