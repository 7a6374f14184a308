/*
 * Unfolds a long text and folds it again. Open, it must be over 1.3 times as high; closed, it must
 * have exactly its first height, which is read once the unfold button is there.
 */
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
