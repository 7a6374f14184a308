/*
 * Opens single pieces of the kit and measures their boxes: a foldable text by its height, and a
 * title by how far its right edge reaches over the picture that follows it.
 */
import { expect, test } from 'vitest'
import { openPhone, settle } from './openApp'

test('a long text unfolds at its last word, and folds again', async () => {
  const phone = await openPhone('KitPage?folder=text&word=FoldableText')
  const text = phone.getByText('工作第七年').first()
  const height = async () => (await text.boundingBox())?.height ?? 0
  const unfold = phone.getByRole('button', { name: '...全文' }).first()

  await unfold.waitFor()
  // A font that arrives late can change the height, and the folded one is compared exactly at the
  // end.
  await settle(phone)
  const folded = await height()
  await unfold.click()
  await expect.poll(height).toBeGreaterThan(folded * 1.3)

  await phone.getByText('收起').click()
  await expect.poll(height).toBe(folded)
})

test('a title that is cut ends under its picture, and one that fits ends beside it', async () => {
  const phone = await openPhone('KitPage?folder=text&word=ImageTitle', { size: 'large' })
  const overlap = async (title: string) => {
    const text = phone.getByText(title, { exact: true }).first()
    const { x = 0, width = 0 } = (await text.boundingBox()) ?? {}
    const picture = await text.locator('+ *').boundingBox()
    // A title at 20 that is 93 wide ends at 113. With its picture at 100 the result is 13, and
    // with the picture at 113 it is 0.
    return Math.round(x + width - (picture?.x ?? 0))
  }
  const titles = ['公司榜单', '榜单', '年度最佳雇主评选', '年度雇主榜']
  await expect.poll(() => Promise.all(titles.map(overlap))).toEqual([0, 0, 13, 13])
})
