import { cleanup, getConfig } from '@testing-library/react'
import fc from 'fast-check'
import { test, vi } from 'vitest'
import { type Wound, woundReply, wounds } from './damage'
import { hostRests } from './hostRests'
import type { openPage } from './openPage'
import type { TestSwitches } from './startHost'
import { textsIn } from './textsIn'

type Page = Awaited<ReturnType<typeof openPage>>

// The same few each time, more of them where nobody waits, or as many new ones as are asked for.
const { CI, DAMAGED_REPLIES, SEED } = process.env
const numRuns = Number(DAMAGED_REPLIES ?? (CI ? 20 : 5))
const seed = SEED || !DAMAGED_REPLIES ? Number(SEED ?? 1) : undefined
const patience = 60_000 + numRuns * 500

type Answer = TestSwitches['answer']
type Open = (answer: Answer) => Promise<Page>

/**
 * Opens a page again and again, each time with another damage to one of the replies that it asks for: it must show
 * something, and nothing that no member should read. `DAMAGED_REPLIES=1000 npx vitest run <file>` tries that many.
 *
 *     testDamagedReplies(answer => openPage('FeedDetailPage?id=51301', { answer }))
 *
 * A path of the API before that, or a part of one, leaves the other replies sound: `testDamagedReplies('detail_header', …)`
 */
export function testDamagedReplies(...given: [open: Open] | [path: string, open: Open]) {
  const [path, open] = given.length === 2 ? given : [undefined, given[0]]
  test(`damaged replies${path ? ` of ${path}` : ''}`, { timeout: patience * 2 }, async () => {
    // React and the app tell developers of each damage.
    for (const method of ['error', 'warn'] as const) vi.spyOn(console, method).mockReturnValue()
    // Replies come when they come, and not within React's own test helpers.
    await getConfig().asyncWrapper(async () => {
      const asked = await tryPage(open, path, [])
      const paths = path ? [path] : asked
      for (const one of paths) {
        const tried = fc.asyncProperty(wounds, async given => void (await tryPage(open, one, given)))
        const runs = Math.ceil(numRuns / paths.length)
        const result = await fc.check(tried, { numRuns: runs, seed, interruptAfterTimeLimit: patience / paths.length })
        if (result.failed)
          throw new Error(`${(result.errorInstance as Error).message}\nTo see it again: SEED=${result.seed}`)
      }
    })
  })
}

/** Answers the paths that the page has asked for. */
async function tryPage(open: Open, path: string | undefined, given: readonly Wound[]) {
  const asked = new Set<string>()
  let answers = 0
  let wounded: ReturnType<typeof woundReply> | undefined
  let refusal: string | undefined
  const page = await open((address, reply) => {
    const [asking = ''] = address.split('?')
    asked.add(asking)
    answers += 1
    if (path === undefined || !address.includes(path)) return reply
    // Damages to a refusal would prove nothing.
    const { result = 'ok', error_msg } = Object(reply)
    if (result !== 'ok') refusal = error_msg
    wounded = woundReply(reply, given)
    return wounded.reply
  })
  // As long as any test waits.
  const waitUntil = (isSo: () => unknown) => vi.waitUntil(isSo, { timeout: 30_000, interval: 10 }).catch(() => {})
  const texts = () => textsIn(page.container)
  const hasRested = restOf(() => [answers, ...texts()].join())
  await waitUntil(() => texts().some(text => text !== loading))
  await waitUntil(() => wounded || hasRested(path === undefined ? 300 : 5000))
  // A part of it may load for ever.
  await waitUntil(() => !texts().includes(loading) || hasRested(300))
  if (path !== undefined && !wounded) throw new Error(`The page asks for no ${path}, but for ${[...asked].join(' ')}`)
  if (refusal) throw new Error(`The demo API refuses ${path}: ${refusal}`)
  // What the first drawing leads to.
  for (let turn = 0; turn < 5; turn++) await new Promise(resolve => setTimeout(resolve))
  const fault = findFault(page, wounded?.isDeep ?? true)
  cleanup()
  // What the page has handed to the host to keep may still be on its way.
  await hostRests()
  localStorage.clear()
  if (fault) throw new Error(`${fault}, where ${wounded?.done || 'nothing'} is damaged`)
  return [...asked]
}

/** Tells whether what it looks at has stayed the same for so many milliseconds. */
function restOf(look: () => string) {
  let before = ''
  let since = 0
  return (time: number) => {
    const now = look()
    if (now !== before) since = performance.now()
    before = now
    return performance.now() - since >= time
  }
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
