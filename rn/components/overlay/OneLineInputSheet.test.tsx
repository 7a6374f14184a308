/*
 * Checks what a tap on the mask does with a typed text, and that a text given up does not come
 * back. Both tests drive the sheet through its text box and read the outcome from the callbacks or
 * the field.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'

// Saving is tried first and closing second. So a text that can be saved is handed over even where
// `forbidBgClick` is set, and a blank one falls through to that switch. A save never adds
// "closed": closing the sheet after it is left to the caller.
test.each([
  ['简介', { forbidBgClick: false }, false, ['closed']],
  ['简介', { forbidBgClick: true }, false, []],
  ['简介', { forbidBgClick: true }, true, ['简介 of headline']],
  [' ', { forbidBgClick: true }, true, []],
  [' ', { forbidBgClick: false }, true, ['closed']],
  ['', { emptySubmitEnable: true }, true, [' of headline']],
])('a tap beside a sheet with "%s", %o, saving %s', (typed, settings, saveAfterClickBg, expected) => {
  const told: string[] = []
  render(
    <OneLineInputSheet
      settings={{ title: '简介', ...settings }}
      inputKey="headline"
      saveAfterClickBg={saveAfterClickBg}
      onSave={(text, key) => told.push(`${text} of ${key}`)}
      onClose={() => told.push('closed')}
    />,
  )
  fireEvent.change(screen.getByRole('textbox'), { target: { value: typed } })
  fireEvent.click(screen.getByLabelText('关闭弹窗'))
  expect(told).toEqual(expected)
})

// The sheet stays mounted throughout, so the old text returns only because the sheet resets its
// state when `visible` turns true.
test('a text that was given up is gone when the sheet opens again', () => {
  const sheet = (visible: boolean) => <OneLineInputSheet visible={visible} settings={{}} defaultValue="旧" />
  const view = render(sheet(true))
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '新' } })
  view.rerender(sheet(false))
  view.rerender(sheet(true))
  expect(screen.getByRole('textbox')).toHaveProperty('value', '旧')
})
