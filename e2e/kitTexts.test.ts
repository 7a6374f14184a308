import { expect, test } from 'vitest'
import { openPhone } from './openApp'

test('a long text unfolds at its last word, and folds again', async () => {
  const phone = await openPhone('KitPage?folder=text&word=FoldableText')
  const text = phone.getByText('工作第七年').first()
  const height = async () => (await text.boundingBox())?.height ?? 0
  const unfold = phone.getByRole('button', { name: '...全文' }).first()

  await unfold.waitFor()
  const folded = await height()
  await unfold.click()
  const fold = phone.getByText('收起')
  await fold.waitFor()
  expect(await height()).toBeGreaterThan(folded * 1.3)

  await fold.click()
  await unfold.waitFor()
  expect(await height()).toBe(folded)
})

test('a title that is cut ends under its picture, and one that fits ends beside it', async () => {
  const phone = await openPhone('KitPage?folder=text&word=ImageTitle', { size: 'large' })
  const overlap = async (title: string) => {
    const text = phone.getByText(title, { exact: true }).first()
    const { x = 0, width = 0 } = (await text.boundingBox()) ?? {}
    const picture = await text.locator('+ *').boundingBox()
    return Math.round(x + width - (picture?.x ?? 0))
  }
  await expect.poll(() => overlap('公司榜单')).toBe(0)
  expect(await overlap('榜单')).toBe(0)
  expect(await overlap('年度最佳雇主评选')).toBe(13)
  expect(await overlap('年度雇主榜')).toBe(13)
})
