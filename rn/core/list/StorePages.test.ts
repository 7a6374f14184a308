/*
 * Drives `StorePages` through a small MobX store whose requests stay open until a test answers
 * them. Each call that asks for a page adds its number to `asked` and its resolver to `answers`;
 * `answer` then settles one of them, and the test looks at the rows and statuses that result.
 * `openStore` brings the store to the point where its first request has been answered.
 */
import { makeAutoObservable } from 'mobx'
import { expect, test } from 'vitest'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'

type Answer = { list: string[]; remain?: number } | Error

/** A list of texts, whose requests are answered by hand, in the order in which they were made. */
class WordStore {
  words: readonly string[] = []
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly asked: number[] = []
  private readonly answers: ((answer: Answer) => void)[] = []
  readonly pages = new StorePages(this, {
    ask: page =>
      new Promise<readonly [{ list: string[]; remain?: number }, number]>((resolve, reject) => {
        this.asked.push(page)
        this.answers.push(answer => (answer instanceof Error ? reject(answer) : resolve([answer, page + 1])))
      }),
    take: ({ list }, isFirst) => {
      this.words = isFirst ? list : [...this.words, ...list]
    },
    keyOf: word => word,
  })

  constructor() {
    makeAutoObservable(this, { pages: false, asked: false })
  }

  /**
   * Settles the pending request at `index`, the oldest by default, and takes it out of the queue,
   * so later ones move up. The timer lets the store take the page and, where that brought nothing
   * new, ask for the following one before the test goes on.
   */
  async answer(answer: Answer, index = 0) {
    this.answers.splice(index, 1)[0]?.(answer)
    await new Promise(resolve => setTimeout(resolve))
  }
}

const more = (...list: string[]) => ({ list, remain: 1 })
const last = (...list: string[]) => ({ list, remain: 0 })

async function openStore(first: Answer = more('a')) {
  const store = new WordStore()
  store.pages.load()
  await store.answer(first)
  return store
}

test('a list grows to its end, past pages that are empty or known', async () => {
  const store = await openStore(more())
  expect(store.loaderStatus).toBe('loading')
  await store.answer(more('a'))
  expect(store).toMatchObject({ words: ['a'], loaderStatus: 'success', loadMoreStatus: 'success' })

  // The second call finds the status "loading" and asks nothing, so page 2 appears once in
  // `asked`.
  store.pages.loadMore()
  store.pages.loadMore()
  await store.answer(more('a'))
  await store.answer(more())
  expect(store.loadMoreStatus).toBe('loading')
  await store.answer(last('a', 'b'))
  expect(store).toMatchObject({ words: ['a', 'b'], loadMoreStatus: 'empty' })
  store.pages.loadMore()
  expect(store.asked).toEqual([0, 1, 2, 3, 4])
})

test('a list that only repeats itself ends', async () => {
  const store = await openStore()
  store.pages.loadMore()
  // Ten pages without a new row are the limit, `mostPages`: the tenth sets "empty" although its
  // `remain` still promises more.
  for (let page = 1; page <= 10; page++) await store.answer(more('a'))
  expect(store).toMatchObject({ words: ['a'], loadMoreStatus: 'empty' })
})

test('a page that has failed says why, and is asked for again', async () => {
  const store = await openStore(new Error('网络连接失败'))
  expect(store).toMatchObject({ loaderStatus: 'error', loaderErrorMsg: '网络连接失败' })
  // Without a first page there is no cursor, so this asks nothing; `refresh` then acts as `load`
  // and asks for page 0 again.
  store.pages.loadMore()
  store.pages.refresh()
  expect(store.loaderStatus).toBe('loading')
  await store.answer(more('a'))

  store.pages.loadMore()
  await store.answer(new Error('太忙了'))
  expect(store).toMatchObject({ words: ['a'], loadMoreStatus: 'error', loaderErrorMsg: '太忙了' })
  // The failure left the cursor at 1, so the same page is asked for again.
  store.pages.loadMore()
  await store.answer(last('b'))
  expect(store).toMatchObject({ words: ['a', 'b'], loadMoreStatus: 'empty' })
  expect(store.asked).toEqual([0, 0, 1, 1])
})

test('a refresh keeps the rows until it is here, and makes void the next page that was on its way', async () => {
  const store = await openStore()
  store.pages.loadMore()
  store.pages.refresh()
  expect(store).toMatchObject({ words: ['a'], loaderStatus: 'success' })
  // Page 1 is pending at index 0 and the refresh at index 1. Answering the refresh first makes
  // page 1 void, so 'late' must not be appended.
  await store.answer(more('new'), 1)
  await store.answer(more('late'))
  expect(store).toMatchObject({ words: ['new'], loadMoreStatus: 'success' })

  store.pages.refresh()
  await store.answer(new Error('太忙了'))
  expect(store).toMatchObject({ words: ['new'], loaderStatus: 'success' })
})

test('other rows load below what stays of the page, whatever still comes for those before', async () => {
  const store = await openStore()
  store.pages.loadMore()
  store.pages.startOver()
  expect(store).toMatchObject({ loaderStatus: 'success', loadMoreStatus: 'loading' })
  // `startOver` has dropped this request; the one for the other rows is now the oldest.
  await store.answer(more('late'))
  expect(store.words).toEqual(['a'])
  await store.answer(new Error('太忙了'))
  expect(store).toMatchObject({ loaderStatus: 'success', loadMoreStatus: 'error', loaderErrorMsg: '太忙了' })

  // While the store is starting over, a retry goes back to page 0 instead of the next page, hence
  // the last 0 in `asked`.
  store.pages.loadMore()
  await store.answer(last('other'))
  expect(store).toMatchObject({ words: ['other'], loaderStatus: 'success', loadMoreStatus: 'empty' })
  expect(store.asked).toEqual([0, 1, 0, 0])
})

test('a pull ends when other rows are chosen, however late its answer is', async () => {
  const store = await openStore()
  store.pages.refresh()
  store.pages.startOver()
  // Index 1 is the request of `startOver`. That of the pull is never answered, so `refreshing` can
  // only have been reset by `startOver`.
  await store.answer(last('other'), 1)
  expect(store).toMatchObject({ words: ['other'], pages: { refreshing: false } })
})
