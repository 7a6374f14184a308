/*
 * Builds all bundles once while the file loads, then runs them in simulated apps and checks how
 * modules are split, loaded and shared, and that screens draw. Tests about loading and shared
 * state start an app of their own, since they look at what has run so far. The tests made for
 * single screens share one app, so each has to leave it as it found it.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { expect, test, vi } from 'vitest'
import { findScreens } from '../../sandbox/host/panel/findScreens'
import { samples } from '../../sandbox/host/panel/screens'
import { buttonsOf } from '../../sandbox/host/webPages/buttonsOf'
import { buildBundles } from './buildBundles'
import { compileBundle } from './compileBundle'
import { startApp } from './startApp'

// Each screen is a test, so they must be known before the first one runs. What the host gets stands elsewhere.
const built = await buildBundles('build/testBundles', 'tools/bundles/kitSamples.tsx')
/** `npm test -- rn/page/network` asks for the screens of that folder alone. */
const folders = process.env.SCREENS_IN?.split(path.delimiter)
/**
 * Compiling goes on beside the other tests, and the last one awaits it. allSettled keeps a failure
 * from becoming an unhandled rejection until then. With chosen folders nothing is compiled.
 */
const compiled = folders ? [] : Promise.allSettled(built.bundles.map(({ script }) => compileBundle(script)))

const isOfTests = ({ name }: { name: string }) => name === 'kitSamples'

test('a feature bundle carries nothing that the base bundle has, and no library', async () => {
  const { bundles } = await startApp(built)
  const [platform, ...features] = bundles.filter(bundle => !isOfTests(bundle))
  // One for each `*Module.ts` at the top of `rn/`; whoever adds or removes one changes this
  // number.
  expect(features).toHaveLength(7)
  for (const { name, files } of features) {
    expect(files, name).toContain(`rn/${name}.ts`)
    expect(files.filter(file => platform?.files.includes(file) || isLibrary(file))).toEqual([])
  }
})

// The compiler's helpers go where they are used.
const isLibrary = (file: string) => /^node_modules\/(?!@babel)/.test(file)
/**
 * Files within a folder of `rn/page`, except the `screens.ts` directly in it, which may run at the
 * start.
 */
const isPageModule = (file: string) => /^rn\/page\/[^/]+\/(?!screens\.ts)/.test(file)

test('a screen is loaded when it is first opened', async () => {
  const app = await startApp(built)
  expect(app.ran.filter(isPageModule)).toEqual([])
  expect(app.ran).not.toContain('node_modules/mobx-react-lite/dist/mobxreactlite.esm.js')

  const feed = app.open('MainFeedListV7')
  await expect.poll(() => feed.content).not.toEqual([])
  expect(app.ran).toContain('rn/page/content/feed/home/MainFeedListV7.tsx')
  expect(app.ran).not.toContain('rn/page/content/feed/detail/FeedDetailPage.tsx')
})

test('a like on the detail page, from one bundle, shows in the feed, from another', async () => {
  const app = await startApp(built)
  const feed = app.open('MainFeedListV7')
  await expect.poll(() => feed.content).not.toEqual([])
  // Each reading of `content` makes a new array, so this one stays as it was.
  const before = feed.content

  // Matches 评论 alone or before a space and a count. The first match from the top is tapped, so the
  // detail page should show the feed's first text.
  feed.tap(/^评论( |$)/)
  await expect.poll(() => app.host.pages.pages).toHaveLength(2)
  const detail = app.drawFront()
  await expect.poll(() => detail.content).toContain(before[0])
  detail.tap(/^(取消)?点赞/)
  await expect.poll(() => feed.content).not.toEqual(before)
  // Compared place by place: a text added or lost would shift the rest and count as many changes.
  const changed = feed.content.filter((text, index) => text !== before[index])
  expect(changed).toHaveLength(1)
  expect(detail.content).toContain(changed[0])

  // Both bundles carry what the two pages share; it has run once, so there is one state.
  const carriers = app.bundles.filter(({ files }) => files.includes('rn/page/record/feed/FeedChange.ts'))
  // With a single carrier, the next check would prove nothing about sharing.
  expect(carriers.length).toBeGreaterThan(1)
  expect(app.ran).toHaveLength(new Set(app.ran).size)
})

/** What a page says in place of its content. */
const excuses = /加载失败|点击重试|请求失败|网络|升级|版本过低|暂无|没有数据/

const app = await startApp(built)
const registered = app.bundles.filter(bundle => !isOfTests(bundle)).flatMap(({ screens }) => screens)
const screens = findScreens(registered, samples).flatMap(({ screens }) => screens)

test('every screen that something opens by its name is there, and no web page stands in its place', () => {
  const sources = ['rn', 'sandbox'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => path.join(folder, file)),
  )
  const missing = sources
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(file => openedIn(readFileSync(file, 'utf8')).map(name => ({ name, file })))
    .filter(({ name }) => !registered.includes(name) && !(name in { ...samples.开发 }))
  expect(missing).toEqual([])
  expect(registered.filter(name => buttonsOf(name).length > 0)).toEqual([])
})

/** A call may choose among several names. */
function openedIn(source: string) {
  // Takes the first argument of screenRoute or the second of openRNPage, up to a comma or bracket.
  // From `isNew ? 'PageA' : 'PageB'` the next step gets both names.
  const calls = [...source.matchAll(/\b(?:screenRoute\(|openRNPage\([^,]+,)([^,)]*)/g)]
  const named = calls.flatMap(([, name = '']) => [...name.matchAll(/'([A-Z]\w+)'/g)])
  return [...named, ...source.matchAll(/\bcomponent=(\w+)/g)].flatMap(([, name = '']) => name)
}

// Only the first state of each screen is opened.
for (const {
  name,
  states: [{ target }],
} of screens.filter(isWanted)) {
  test(`${name} opens, with its content and its pictures, and leaves nothing behind`, async () => {
    app.log.clear()
    const before = app.goingOn()
    const page = app.open(target)
    // They are the content, whatever is loading over them.
    const hasContent = () => page.holdsOthers || (!page.loading && page.content.some(text => !excuses.test(text)))
    // The errors are copied, because the list itself is emptied before `found` is compared.
    const faults = () => ({
      errors: [...app.errors],
      requests: app.log.entries
        .filter(({ kind, failed }) => kind === 'request' && failed)
        .map(({ title, note }) => `${title} ${note}`),
      pictures: page.pictures.filter(uri => uri.startsWith('file:') && !existsSync(new URL(uri))),
    })
    // A fault ends the waiting too, so a broken screen does not use up the eight seconds.
    const isDone = () => hasContent() || Object.values(faults()).some(({ length }) => length > 0)
    // A timeout is swallowed so that the checks below can say what is wrong and which texts were
    // there.
    await vi.waitUntil(isDone, { timeout: 8000, interval: 10 }).catch(() => {})

    const found = faults()
    // Emptied before the first check: a failing one throws, and the next screen would inherit
    // these errors.
    app.errors.length = 0
    expect(found).toEqual({ errors: [], requests: [], pictures: [] })
    expect(hasContent(), `content, where the texts are "${page.texts.join(' | ')}"`).toBe(true)

    page.close()
    await expect.poll(app.goingOn, { interval: 1 }).toEqual(before)
  })
}

/**
 * A function declaration, as the loop above calls it while the file still loads. A screen is found
 * by the file that bears its name.
 */
function isWanted({ name }: { name: string }) {
  const files = [...built.files.values()].filter(file => path.parse(file).name === name)
  return !folders || files.some(file => folders.some(folder => file.startsWith(folder)))
}

test('every component with samples draws on the device, in each of its states', async () => {
  const app = await startApp(built)
  const page = app.open('KitSamples')
  await expect.poll(() => page.texts).not.toEqual([])
  expect(page.texts.filter(text => text.startsWith('Failed: '))).toEqual([])
  expect(app.errors).toEqual([])
  expect(page.strayTexts).toEqual([])
})

// The long limit is for compiling that may still be under way.
test('the engine takes every bundle', { timeout: 120_000 }, async () => {
  expect((await compiled).filter(({ status }) => status === 'rejected')).toEqual([])
})
