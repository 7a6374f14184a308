/*
 * Tests what lies over a page: sheets, popups, dialogs and a menu. They measure where a button
 * ends while the keyboard is up, which element would take a tap just after something opens or
 * closes, and where the focus goes. Many of them open a sample of KitPage with a button named 打开.
 */
import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'

test('a sheet that asks for a text stands above the keyboard, and goes after it', async () => {
  const phone = await openPhone('KitPage?word=OneLineInputSheet', { keyboard: 'on' })
  // Gives back the poll, so that each call sets its own limit while the sheet is still moving.
  const expectBottom = () =>
    expect.poll(async () => {
      const box = await phone.getByRole('button', { name: '确定' }).boundingBox()
      // NaN fails both comparisons, so a missing button never passes for one in the right place.
      return box ? box.y + box.height : Number.NaN
    })
  await phone.getByText('打开').last().click()
  // With the keyboard up the button must end above 532; once it has gone, below 752.
  await expectBottom().toBeLessThan(812 - 280)
  await takeScreenshot(phone, 'input above the keyboard')

  // Each step back takes away one thing. The first removes the keyboard and leaves the sheet, a
  // tap on the field brings the keyboard up again, the second removes it once more, and only the
  // third closes the sheet.
  const back = () => phone.evaluate(() => window.phone?.back())
  await back()
  await expectBottom().toBeGreaterThan(812 - 60)
  await phone.getByRole('textbox', { name: '编辑个人简介' }).click()
  await expectBottom().toBeLessThan(812 - 280)
  await back()
  await expectBottom().toBeGreaterThan(812 - 60)
  await back()
  await phone.getByRole('dialog').waitFor({ state: 'detached' })
})

test.each(['6.8.0', '6.1.99'])('a text for a popup over the tabs is typed above the keyboard, in %s', async version => {
  const phone = await openPhone('SeekerJobIndex', { keyboard: 'on', version })
  await phone.getByLabel('不感兴趣').first().click()
  await phone.getByText('其他原因').click()
  await phone.getByPlaceholder('请填写职位不合适原因').click()
  const bottom = async () => {
    const box = await phone.getByRole('button', { name: '提交' }).boundingBox()
    return box ? box.y + box.height : Number.NaN
  }
  await expect.poll(bottom).toBeLessThan(812 - 280)
})

test('a popup takes no second tap of the one that opened it or closes it', async () => {
  const phone = await openPhone('KitPage?word=PopupModal')
  const mask = phone.getByLabel('关闭弹窗')
  const opener = phone.getByText('打开').first()
  // The tap and the look happen in one call inside the page. A return to the test between them
  // would give the popup time to change.
  await opener.evaluate(async (opener: HTMLElement) => {
    opener.click()
    // What a tap changes is drawn before any timer runs.
    await null
    const mask = document.querySelector('[aria-label=关闭弹窗]')
    // elementFromPoint names what a tap at this point would hit. The mask must be there already,
    // but not be hit yet.
    if (!mask || mask.contains(document.elementFromPoint(40, 40))) throw new Error('The mask takes the second tap.')
  })
  const look = (tapFirst: boolean) =>
    mask.evaluate(async (mask: HTMLElement, tapFirst) => {
      if (tapFirst) mask.click()
      // And so before the popup can have gone.
      await null
      const { left, top } = mask.getBoundingClientRect()
      return { isThere: mask.isConnected, takesTaps: mask.contains(document.elementFromPoint(left + 40, top + 40)) }
    }, tapFirst)
  await expect.poll(() => look(false)).toEqual({ isThere: true, takesTaps: true })
  // The closing mask is still in the document, but a tap goes through it to what lies below.
  expect(await look(true)).toEqual({ isThere: true, takesTaps: false })
})

test('a text longer than the screen leaves room for the buttons', async () => {
  const phone = await openPhone('KitPage?word=Dialog')
  const tooLong = phone.getByText('比屏幕长').locator('..').getByText('打开')
  // The list of openers is read without waiting, so the third one has to be there first.
  await tooLong.nth(2).waitFor()
  for (const opener of await tooLong.all()) {
    await opener.click()
    // The dialogs name their button differently; one pattern finds it in whichever is open.
    const button = phone.getByRole('dialog').getByRole('button', { name: /^(同步|我知道了|确认并同步到名片)$/ })
    await expect.poll(async () => (await button.boundingBox())?.y).toBeLessThan(760)
    await button.click()
    // A dialog that is still leaving could cover the next opener.
    await button.waitFor({ state: 'detached' })
  }
})

test('a sheet whose content could not be loaded is as high as what it says about that', async () => {
  // This mood also makes openPhone accept replies that fail, which would otherwise count as errors
  // of the page.
  const phone = await openPhone('BatchAddFriendPopupPage', { mood: 'failing' })
  // Only brings the sheet into the state to be measured. Its height is compared when the test
  // ends, in openPage.
  await phone.getByText('点击重试').waitFor()
})

test('two buttons of a dialog stand side by side', async () => {
  const phone = await openPhone('KitPage?word=RootDialog')
  await phone.getByText('两个按钮').locator('..').getByText('打开').click()
  // As above, the layout is compared at the end, with the dialog left open for it.
  await phone.getByRole('button', { name: '删除' }).waitFor()
})

test('a dialog does not take the second tap of the one that opened it', async () => {
  const phone = await openPhone('KitPage?word=RootDialog')
  const opener = phone.getByText('两个按钮').locator('..').getByText('打开')
  const look = (tapFirst: boolean) =>
    opener.evaluate(async (opener: HTMLElement, tapFirst) => {
      if (tapFirst) opener.click()
      await null
      const button = [...document.querySelectorAll('[role=button]')].find(({ textContent }) => textContent === '删除')
      const { x = 0, y = 0, width = 0, height = 0 } = button?.getBoundingClientRect() ?? {}
      // Tries the middle of the button: one at 100 that is 80 wide is tried at 140. Without a
      // button the result is undefined, which satisfies neither expectation below.
      return button?.contains(document.elementFromPoint(x + width / 2, y + height / 2))
    }, tapFirst)
  // Looked at only once, because a moment later the button does take taps, as the next line
  // expects.
  expect(await look(true)).toBe(false)
  await expect.poll(() => look(false)).toBe(true)
})

test('the like kinds that a finger has opened stay when it is lifted', async () => {
  const phone = await openPhone('FeedDetailPage?id=51301')
  // The name depends on whether the post is liked already, so both forms match.
  const like = phone.getByRole('button', { name: /^(取消)?点赞/ }).first()
  await like.scrollIntoViewIfNeeded()
  const { x, y, width, height } = (await like.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  // Playwright's own tap lifts the finger at once. Here it has to stay down until the menu has
  // opened, so the touches are sent one by one.
  const finger = await phone.context().newCDPSession(phone)
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }]
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints })
  await phone.getByRole('menu').waitFor()
  // No touch point is left when the finger is lifted. The choice that follows works only if the
  // menu has outlived this.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await phone.getByRole('menuitem', { name: '牛' }).click()
  await phone.getByRole('menu').waitFor({ state: 'detached' })
})

test('a sheet takes the focus, keeps it, and gives it back', async () => {
  const phone = await openPhone('KitPage?word=PopupModal')
  const opener = phone.getByRole('button', { name: '打开' }).first()
  // A press puts the focus on the opener first, so there is a known element for the sheet to give
  // it back to.
  await opener.press('Enter')
  const sheet = phone.getByRole('dialog')
  // Past its last button lies the browser itself.
  const keepsFocus = () =>
    sheet.evaluate(sheet => document.activeElement === document.body || sheet.contains(document.activeElement))
  await expect.poll(keepsFocus).toBe(true)
  // Checked after each step, so that a focus that leaves the sheet for a single step is noticed
  // too.
  for (let steps = 0; steps < 8; steps++) {
    await phone.keyboard.press('Tab')
    expect(await keepsFocus()).toBe(true)
  }
  await sheet.getByRole('button', { name: '关闭' }).press('Enter')
  await expect.poll(() => opener.evaluate(opener => opener === document.activeElement)).toBe(true)
})
