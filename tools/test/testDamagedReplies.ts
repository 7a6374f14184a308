import { cleanup, getConfig } from '@testing-library/react'
import fc from 'fast-check'
import { test, vi } from 'vitest'
import { type Wound, woundReply, wounds } from './damage'
import type { openPage } from './openPage'
import type { TestSwitches } from './startHost'
import { textsIn } from './textsIn'

type Page = Awaited<ReturnType<typeof openPage>>

// The same few each time, more of them where nobody waits, or as many new ones as are asked for.
const { CI, DAMAGED_REPLIES, SEED } = process.env
const numRuns = Number(DAMAGED_REPLIES ?? (CI ? 20 : 5))
const seed = SEED || !DAMAGED_REPLIES ? Number(SEED ?? 1) : undefined
const patience = 60_000 + numRuns * 500

/**
 * Opens a page again and again, each time with another damage to the replies of the path: it must show something, and
 * nothing that no member should read. `DAMAGED_REPLIES=1000 npx vitest run <file>` tries that many.
 *
 *     testDamagedReplies('detail_header', answer => openPage('FeedDetailPage?id=51301', { answer }))
 */
export function testDamagedReplies(path: string, open: (answer: TestSwitches['answer']) => Promise<Page>) {
  test(`damaged replies of ${path}`, { timeout: patience * 2 }, async () => {
    const tryPage = async (given: readonly Wound[]) => {
      let wounded: ReturnType<typeof woundReply> | undefined
      let refusal: string | undefined
      const page = await open((asked, reply) => {
        if (!asked.includes(path)) return reply
        // Damages to a refusal would prove nothing.
        const { result = 'ok', error_msg } = Object(reply)
        if (result !== 'ok') refusal = error_msg
        wounded = woundReply(reply, given)
        return wounded.reply
      })
      // As long as any test waits.
      const waitUntil = (isSo: () => unknown) => vi.waitUntil(isSo, { timeout: 30_000, interval: 10 }).catch(() => {})
      await waitUntil(() => wounded)
      const texts = () => textsIn(page.container)
      await waitUntil(() => texts().some(text => text !== loading))
      // A part of it may load for ever: then nothing changes any more.
      let before = ''
      const isDone = () => {
        const now = texts().join()
        const isStill = now === before
        before = now
        return isStill || !now.includes(loading)
      }
      await vi.waitUntil(isDone, { timeout: 3000, interval: 300 }).catch(() => {})
      if (!wounded) throw new Error(`The page asks for no ${path}`)
      if (refusal) throw new Error(`The demo API refuses ${path}: ${refusal}`)
      // What the first drawing leads to.
      for (let turn = 0; turn < 5; turn++) await new Promise(resolve => setTimeout(resolve))
      const fault = findFault(page, wounded.isDeep)
      cleanup()
      localStorage.clear()
      if (fault) throw new Error(`${fault}, where ${wounded.done || 'nothing is damaged'}`)
    }

    // React and the app tell developers of each damage.
    for (const method of ['error', 'warn'] as const) vi.spyOn(console, method).mockReturnValue()
    // Replies come when they come, and not within React's own test helpers.
    await getConfig().asyncWrapper(async () => {
      await tryPage([])
      const tried = fc.asyncProperty(wounds, tryPage)
      const result = await fc.check(tried, { numRuns, seed, interruptAfterTimeLimit: patience })
      if (result.failed)
        throw new Error(`${(result.errorInstance as Error).message}\nTo see it again: SEED=${result.seed}`)
    })
  })
}

const loading = '[加载中]'
const unreadable = /undefined|\bnull\b|NaN|Infinity|\[object|function|Error\b|Cannot |Unexpected |JSON/

/** Why a member would not be content with the page. */
function findFault({ container, host }: Page, isRestSound: boolean) {
  const texts = textsIn(container)
  if (texts.every(text => text === loading)) return 'Nothing is on the page'
  const excuse = texts.find(text => text === '页面加载失败' || (isRestSound && /加载失败|请求失败/.test(text)))
  if (excuse) return `The page says "${excuse}"`

  const { toast, shown } = host.overlays
  const bad = [...texts, toast?.text, JSON.stringify(shown)].find(text => text && unreadable.test(text))
  return bad && `A member reads "${bad}"`
}
