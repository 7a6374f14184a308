/*
 * Opens screens from the built bundles and records, for a folder, how many of its modules ran
 * against how many the bundles hold. The build is made once and shared, while each call of
 * openScreen starts an app of its own, so that one screen's modules do not count for another.
 * Where a row gives no limit its numbers only fill the table, and any expectations inside it name
 * the files that must not run.
 */
import { once } from 'es-toolkit'
import { expect } from 'vitest'
import { buildBundles } from '../tools/bundles/buildBundles'
import { startApp } from '../tools/bundles/startApp'
import { row } from './row'

const build = once(() => buildBundles('build/testBundles'))

async function openScreen(target: string, shown = expect.anything()) {
  const app = await startApp(await build())
  const screen = app.open(target)
  // The modules are counted only after the awaited content is there; the default matches any item
  // that is not null or undefined.
  await expect.poll(() => screen.content).toContainEqual(shown)
  // A set, so that a file listed in more than one bundle counts once.
  const all = new Set(app.bundles.flatMap(({ files }) => files))
  const countIn = (folder: string) => ({
    app: app.ran.filter(file => file.startsWith(folder)).length,
    bare: [...all].filter(file => file.startsWith(folder)).length,
  })
  return { ran: app.ran, countIn }
}

/**
 * Kept for the four rows that read the home feed, so they share one opening; if it fails, all of
 * them do.
 */
const openHomeFeed = once(() => openScreen('MainFeedListV7'))

row('page modules run to open the home feed, of all', async () => (await openHomeFeed()).countIn('rn/page/'))

row('kit modules run to open the home feed, of all', async () => {
  const { ran, countIn } = await openHomeFeed()
  expect(ran.filter(file => /\/(picker|carousel|overlay)\//.test(file))).toEqual([])
  return countIn('rn/components/')
})

// Only files in folders below page/ad are barred: page/ad/card/x.tsx would fail the row,
// page/ad/x.tsx would not.
row('ad modules run to open the home feed, of all', async () => {
  const { ran, countIn } = await openHomeFeed()
  // Its first ad loads the card that draws it.
  expect(ran.filter(file => /page\/ad\/\w+\//.test(file))).toEqual([])
  return countIn('rn/page/ad/')
})

/** Sign-up, guides, wallets, medals and levels: who reads posts or profiles needs none of them. */
const guidesAndWallets = /page\/(profile\/(register|guideFrame|card|chain|scene|exposure)|growth\/\w+)\//

row('growth modules run to open the home feed, of all', async () => {
  const { ran, countIn } = await openHomeFeed()
  expect(ran.filter(file => guidesAndWallets.test(file))).toEqual([])
  return countIn('rn/page/growth/')
})

row('growth modules run to open the own profile, of all', async () => {
  const { ran, countIn } = await openScreen('ContactDetail?uid=1001&dstu=1001', expect.stringContaining('资料完善度'))
  expect(ran.filter(file => guidesAndWallets.test(file))).toEqual([])
  return countIn('rn/page/growth/')
})

row('network modules run to open a list of people, of all', async () => {
  const { ran, countIn } = await openScreen('CollectedConnectionsPage', expect.stringContaining('谷雨'))
  expect(ran.filter(file => /network\/(note|limit|batch|request)\/|\/overlay\/|Sheet\.tsx/.test(file))).toEqual([])
  return countIn('rn/page/network/')
})

row('network modules run to open the people of a tag, of all', async () => {
  const { ran, countIn } = await openScreen(
    'NetworkTagDetail?tag_type=ai_tag&tag_text=测试',
    expect.stringContaining('祝英男'),
  )
  expect(ran.filter(file => /network\/(radar|guide|elite|deck|tab)\/|\/overlay\/|Popup\.tsx/.test(file))).toEqual([])
  return countIn('rn/page/network/')
})

for (const [page, target, shown] of [
  ['the me tab', 'MinePage', '开通会员'],
  ['a list with locked visitors', 'NewVisitHistoryView', '解锁'],
  ['a profile', 'ContactDetail?uid=1005&dstu=1005', '工作经历'],
] as const) {
  // With a limit of 0, a single paying module that runs fails the row.
  row(
    `modules of paying run to open ${page}, of all`,
    async () => (await openScreen(target, expect.stringContaining(shown))).countIn('rn/page/member/pay/'),
    0,
  )
}

row('kinds of pay components run to sell one of them, of all', async () => {
  const { ran, countIn } = await openScreen('MemberPayPop?target_mem_id=3', expect.stringContaining('立即支付'))
  // An exact list: the modal of this one kind has to run, and no other modal or list beside it
  // may.
  expect(ran.filter(file => /kind\/\w+(Modal|List)\.tsx/.test(file))).toEqual([
    'rn/page/member/pay/kind/PackageModal.tsx',
  ])
  return countIn('rn/page/member/pay/kind/')
})
