/*
 * Follows the style configuration through saved data, memory and a request that the tests hold
 * back. `start` returns before the request is answered, so a test can look at the state both
 * before and after. Saving happens some time after the answer, hence the polling.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { getABConf, initABConf } from '@/core/variables/abConf'

const key = 'record:feed_rn_ab_key_1001'
const plain = { home_feed_list_style_6_new: '0', company_feed_list_style_6: '0' }
const fresh = { ...plain, home_feed_list_style_6_new: '1' }
const saved = () => JSON.parse(localStorage.getItem(key) ?? 'null')

/** Starts the app, whose request is answered once the test says so. */
async function start() {
  const ask = globalThis.fetch
  let answer = () => {}
  const asked = new Promise<void>(resolve => {
    answer = resolve
  })
  // The request waits here until `answer` is called. initABConf must settle without it, or `start`
  // would never return.
  globalThis.fetch = (...request) => asked.then(() => ask(...request))
  return { conf: await initABConf(), answer }
}

test('each run begins with what was saved last, and a failure saves nothing', async () => {
  const first = await start()
  expect(first.conf).toEqual({})
  first.answer()
  await expect.poll(saved).toEqual(fresh)
  // Nobody had read the style before the answer came, so the fresh one is taken up in this same
  // run.
  expect([getABConf(), await initABConf()]).toEqual([fresh, fresh])

  const { log } = startHost({ mood: 'failing' })
  const next = await start()
  // The style saved by the first run is there before this run's request has failed.
  expect(next.conf).toEqual(fresh)
  next.answer()
  await expect.poll(() => log.entries.map(({ title }) => title)).toContain('catch_error')
  expect([saved(), getABConf()]).toEqual([fresh, fresh])
})

test('once a page has read the style it stays for the run', async () => {
  localStorage.setItem(key, '{"company_feed_list_style_6":"9"}')
  const { answer } = await start()
  // This read is what fixes the style: the answer below changes what is saved, but not what pages
  // get.
  expect(getABConf()).toEqual({ company_feed_list_style_6: '9' })
  answer()
  await expect.poll(saved).toEqual(fresh)
  expect(getABConf()).toEqual({ company_feed_list_style_6: '9' })
})

test('a host without the store gives what is in memory', async () => {
  startHost({ without: ['getData', 'saveData'] })
  const { conf, answer } = await start()
  expect(conf).toEqual({})
  answer()
  // Nothing can be saved here, so asking again shows the answer held in memory.
  await vi.waitFor(async () => expect(await initABConf()).toEqual(fresh))
})

test('without a connection, nor anything saved, the plain style counts', async () => {
  startHost({ mood: 'failing' })
  const { conf, answer } = await start()
  expect(conf).toEqual({})
  answer()
  await expect.poll(initABConf).toEqual(plain)
  // The plain style is a fallback for this run and is not saved.
  expect(saved()).toBeNull()
})
