import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { AxeResults, RunOptions } from 'axe-core'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { defaults, type Switches, sizes, writeSwitches } from '../sandbox/host/Switches'
import { isAppSlow } from '../tools/test/troubles'
import { openPage, settle } from './openApp'

const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8')

declare global {
  interface Window {
    axe: { run: (within: string, options: RunOptions) => Promise<AxeResults> }
  }
}

/** Colours of words that are given, also where they are faint; and those of grounds under white words. */
const given = {
  words: `
    #0052ff #1641b9 #16a969 #16ab6a #1963ff #25a86f #3375ff #3dabe7 #6697ff #6a9bff #6e727a #7884a0 #7c7e8c #7d7d7d
    #00ad68 #3b7aff #7e8390 #ad6600 #b7bdd2 #c9ced9 #838ba2 #86909c #909296 #999999 #999eaa #9da6bf #a3c0fb #a6abb7 #ad6500 #afb1bc #afb1bd #b18745 #b1b6c1 #b37724 #bb7e28 #bf63a4 #cca970 #ce9f59
    #cfcfcf #d1d3de #ed7428 #efa932 #f7e3c6 #fb6b58 #fcfcfc #ff0000 #ff001f #ff4800 #ff4d3c #ff9231 #ffa408 #ffc300`,
  grounds: '#3375ff #3b7aff #6696f8 #c9ced9 #ff4d3c',
}

/** They speak of web pages, and not of screens. The browser lets lists take the focus by themselves. */
const foreign = ['region', 'landmark-one-main', 'page-has-heading-one', 'scrollable-region-focusable']
/** Links within a text are told by their colour alone. */
const off = [...foreign, 'link-in-text-block']
const rules = Object.fromEntries(off.map(rule => [rule, { enabled: false }]))

async function openWhole(open: string, theme: Switches['theme']) {
  // Samples have pictures that do not load.
  const phone = await openPage(`phone.html${writeSwitches({ ...defaults, open, theme })}`, sizes.medium, true)
  await phone.evaluate(axe)
  return phone
}

/** What somebody who hears the page, or sees little, would miss: each with its place. */
const faultsIn = (phone: Page, within: string) =>
  phone.evaluate(
    async ({ within, rules, given }) => {
      // What a list has out of sight would not be looked at.
      const whole = document.head.appendChild(document.createElement('style'))
      whole.textContent = `:has(${within}) { overflow: visible !important }`
      const { violations } = await window.axe.run(within, { resultTypes: ['violations'], rules })
      whole.remove()
      const isGiven = ({ fgColor = '', bgColor = '' } = {}) =>
        given.words.includes(fgColor) || (fgColor === '#ffffff' && given.grounds.includes(bgColor))
      // Half transparent words are given so, or on their way.
      const isFading = (view: Element | null): boolean =>
        view !== null && (getComputedStyle(view).opacity !== '1' || isFading(view.parentElement))
      return violations.flatMap(({ id, nodes }) =>
        nodes
          .map(({ any, target, html }) => ({ any, html, view: document.querySelector(String(target)) }))
          .filter(({ any, view }) => id !== 'color-contrast' || !(isGiven(any[0]?.data) || isFading(view)))
          .map(({ any, html, view }) => {
            const sample = view?.closest('[data-testid] > *')?.firstElementChild?.textContent
            const colours = id === 'color-contrast' ? `${any[0]?.data.fgColor} on ${any[0]?.data.bgColor}` : html
            return `${id}: ${sample ?? ''} "${view?.textContent?.slice(0, 20)}" ${colours}`
          }),
      )
    },
    { within, rules, given },
  )

const files = Object.keys(import.meta.glob('../rn/**/*.samples.tsx'))
/** As the page of the kit offers them: `page` holds those of all pages too. */
const folders = new Set(files.map(file => /rn\/(?:components\/)?(styles\/\w+|\w+)/.exec(file)?.[1] ?? ''))

/** What can be read does not depend on the pace, and takes long enough. */
const testReading = test.skipIf(isAppSlow)

testReading('the samples can be read and heard, light and dark', async () => {
  const themes = (['light', 'dark'] as const).map(async theme => {
    const phone = await openWhole('KitPage', theme)
    const faults: string[] = []
    for (const folder of folders) {
      await phone.getByRole('button', { name: folder, exact: true }).first().click()
      await phone.getByTestId(folder).waitFor()
      faults.push(...(await faultsIn(phone, `[data-testid="${folder}"]`)))
    }
    // Nothing is left that the device would draw otherwise.
    await phone.getByLabel('按名字查找').fill('无')
    return faults.map(fault => `${theme} ${fault}`)
  })
  expect((await Promise.all(themes)).flat()).toEqual([])
})

testReading.each([
  ['light', 'MainFeedListV7'],
  ['dark', 'FeedDetailPage?id=51301'],
  ['light', 'GossipDetailPage?gid=51301&egid=e51301'],
  ['dark', 'NetworkPage?isV7=1'],
  ['light', 'SeekerJobIndex'],
  ['dark', 'EditWorkExp?id=10011&from=ContactDetail_profile_new'],
  ['light', 'HeadLineDetail?fid=53901&fr=feed'],
  ['dark', 'FriendsPage'],
] as const)('in the %s, %s can be read and heard', async (theme, open) => {
  const phone = await openWhole(open, theme)
  await settle(phone)
  expect(await faultsIn(phone, '.page:not([inert])')).toEqual([])
})
