/*
 * Opens a root page, takes the dialog out of its store and works it as a member would, with
 * buttons and the back button. Closing is animated, so the tests poll until the text has gone or
 * onHide was called, and wait a fixed time where nothing should happen.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { connect } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { closeSafely, type PageDialog, popupSafely } from '@/core/message/createRootDialog'
import type { RootDialog } from '@/core/message/RootDialog'
import { createRootPage } from '@/core/store/createRootPage'

/**
 * The first render gets an empty object in place of the dialog, and popupSafely must ignore it.
 * Later renders overwrite the variable, so the caller receives the mounted dialog.
 */
async function openDialog() {
  let dialog: PageDialog = null
  const Page = connect((state: { app: { get(key: 'dialog'): PageDialog } }) => ({ dialog: state.app.get('dialog') }))(
    (props: { dialog: PageDialog }) => {
      if (!dialog) {
        expect(props.dialog).toEqual({})
        popupSafely(props.dialog, <Text>太早</Text>)
      }
      dialog = props.dialog
      return null
    },
  )
  const Root = createRootPage(Page, {})
  const page = await openPage(<Root />)
  return { ...page, dialog: dialog as unknown as RootDialog }
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

test('a button answers and closes the dialog, unless it keeps it or shows the next one', async () => {
  const { dialog } = await openDialog()
  const onHide = vi.fn()
  const onPress = vi.fn()
  act(() =>
    dialog.show(
      '标题',
      '正文',
      [
        { text: '换一个', onPress, noClose: true },
        { text: '好', onPress },
      ],
      { onHide },
    ),
  )
  screen.getByText('正文')
  press('换一个')
  expect(onPress).toHaveBeenCalledOnce()
  // A double tap answers once.
  press('好')
  // The card is still there while it fades, so this press reaches it, but it has been answered:
  // onPress stays at 2 calls, one for each button.
  press('好')
  expect(onPress).toHaveBeenCalledTimes(2)
  await expect.poll(() => screen.queryByText('正文')).toBeNull()
  expect(onHide).toHaveBeenCalledOnce()

  // The card calls onPress before it closes, so the next dialog is already open when the first
  // one's close arrives. That close must not take the new one away.
  const next = () => dialog.popup(<Text>下一步</Text>)
  act(() => dialog.show('第一步', '', [{ text: '继续', onPress: next }], { onHide }))
  press('继续')
  await expect.poll(() => screen.queryByText('第一步')).toBeNull()
  expect(onHide).toHaveBeenCalledTimes(2)
  // Waits out a late close before checking that the second dialog still stands.
  await new Promise(resolve => setTimeout(resolve, 300))
  screen.getByText('下一步')
})

// Hiding the close control also stops the back button from closing the dialog; the last column
// says whether it closes.
test.each([
  ['the back button', {}, true],
  ['the back button, without a close control', { hideClose: true }, false],
  ['the back button, in the platform modal', { isUseOriginalModal: true }, true],
])('%s', async (_name, options, closes) => {
  const { dialog, host } = await openDialog()
  const onHide = vi.fn()
  act(() => dialog.show('标题', '', [], { ...options, onHide }))
  expect(screen.queryByLabelText('关闭') !== null).toBe(!('hideClose' in options))

  act(() => host.back())
  if (closes) await expect.poll(() => onHide.mock.calls).toHaveLength(1)
  else await new Promise(resolve => setTimeout(resolve, 300))
  expect(onHide).toHaveBeenCalledTimes(closes ? 1 : 0)
  // Even where the dialog stays open, the press must not reach the page and make it leave.
  expect(host.pages.pages).toHaveLength(1)
  expect(host.pages.leaving).toBeUndefined()
})

test('only a mounted dialog is shown and closed safely', async () => {
  const { dialog } = await openDialog()
  act(() => popupSafely(dialog, <Text>弹层</Text>))
  screen.getByText('弹层')
  act(() => closeSafely(dialog))
  await expect.poll(() => screen.queryByText('弹层')).toBeNull()
})
