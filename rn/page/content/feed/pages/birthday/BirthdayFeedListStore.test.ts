/*
 * Loads the birthday store from a fake host, then checks both the cards made from the reply and
 * the request that was sent.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { BirthdayFeedListStore } from '@/page/content/feed/pages/birthday/BirthdayFeedListStore'

test('each birthday has what the block and the wishes read, in either design', async () => {
  const asked: string[] = []
  startHost({
    answer(path) {
      asked.push(path)
      // One item in the first design, one in the second, and one in the second with nothing
      // inside, which must still get an `avatar_field` object.
      const feeds = [
        { id: 1, style56: { text: '生日快乐' } },
        { id: 2, style63: { avatar_field: { name: '林晚' } } },
        { id: 3, style63: {} },
      ]
      return { result: 'ok', header: { title: '今天' }, feeds }
    },
  })
  const store = new BirthdayFeedListStore()
  store.initStore({ ftype: 7, fids: '1,2' })
  await store.initDataIfNeed()
  expect(store).toMatchObject({ loading_status: 'success', header: { title: '今天' } })
  expect(store.feeds.map(({ styleData }) => styleData)).toMatchObject([
    { text: '生日快乐' },
    { name: '林晚', avatar_field: { name: '林晚' } },
    { avatar_field: {} },
  ])
  expect(asked[0]).toMatch(/&action=unkown&ftype=7&fids=1%2C2&tab=birthday_card_list&/)
  // A first load has to leave the page number out altogether, not send it as 0.
  expect(asked[0]).not.toMatch(/[?&](page|before_id)=/)
})
