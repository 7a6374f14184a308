/*
 * Checks what callers get back from the host's storage, its configuration and the member marks
 * built on them. One test writes and reads values, one takes methods away or makes them answer
 * broken text, and one switches accounts. The last covers the numbered keys, whose counter starts
 * at 1 and lasts for the run.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { getABTest, getGlobalConfig, getMyInfo } from '@/core/storage/hostConfig'
import { getCache, getCacheData, getJson, saveJson, setCacheData } from '@/core/storage/hostStorage'
import {
  getDate,
  getNumber,
  increment,
  readBooleanByUser,
  setDate,
  writeBooleanByUser,
} from '@/core/storage/memberMarks'
import { nextActionKey } from '@/core/storage/nextActionKey'

const reads = () =>
  Promise.all([
    getJson('draft'),
    getCacheData('draft'),
    getCache('draft'),
    getGlobalConfig('content'),
    getMyInfo(),
    getABTest('style', 'plain'),
  ])
/**
 * Stands in the order of `reads`: three stored values, two records, then the experiment's own
 * fallback.
 */
const nothing = [null, null, null, {}, {}, 'plain']

test('records come back as records, texts as texts', async () => {
  expect(await getJson('draft')).toBeNull()
  saveJson('draft', { text: '你好' })
  expect(await getJson('draft')).toEqual({ text: '你好' })
  setCacheData('draft', '{"text":"你好"}')
  expect(await getCacheData('draft')).toBe('{"text":"你好"}')
})

test('a host that lacks the methods, or answers nonsense, gives the fallbacks', async () => {
  const methods = ['getJson', 'getCacheData', 'getCache', 'getConfigData', 'getMyInfo', 'getABTest']
  startHost({ without: [...methods, 'saveJson', 'setCacheData'] })
  saveJson('draft', 1)
  setCacheData('draft', 1)
  expect(await reads()).toEqual(nothing)

  // The callback is the last argument. It gets the broken text twice because `getMyInfo` reads the
  // second value it is given.
  const answer = (...args: unknown[]) => (args.at(-1) as (...values: unknown[]) => void)('{broken', '{broken')
  Object.assign(NativeModules.KeltoNative, Object.fromEntries(methods.map(name => [name, answer])))
  // `getABTest` hands on the host's value without parsing it, so here the broken text replaces
  // 'plain'.
  expect(await reads()).toEqual([...nothing.slice(0, -1), '{broken'])
})

test('counts, dates and flags are kept for each member', async () => {
  const flag = async (fallback: boolean) => {
    const answer = vi.fn()
    await readBooleanByUser('seen', fallback, answer)
    return answer.mock.calls
  }
  expect([await getNumber('count'), await getDate('last'), await flag(true)]).toEqual([0, undefined, [[true]]])

  // Each increment reads and then writes, so they are awaited in turn; started together, both
  // could read 0 and store 1.
  await increment('count')
  await increment('count')
  setDate('last')
  writeBooleanByUser('seen', false)
  // The stored false wins over the fallback true, since the fallback replaces nothing but a
  // missing value.
  expect([await getNumber('count'), await flag(true)]).toEqual([2, [[false]]])
  expect(Date.now() - Number(await getDate('last'))).toBeLessThan(1000)

  startHost({ account: 'newcomer' })
  expect([await getNumber('count'), await flag(false)]).toEqual([0, [[false]]])
})

test('the keys of a run are numbered', () => {
  expect([nextActionKey(), nextActionKey()]).toEqual(['kelto_rn_actions_1', 'kelto_rn_actions_2'])
})
