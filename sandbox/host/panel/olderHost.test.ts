/*
 * Starts the app's test host with the olderHost settings and checks what three calls then do: a
 * dialog goes to React Native's Alert, a share brings up a toast that asks for an update, and a
 * request goes through the global fetch.
 */
import { startHost } from '@test/startHost'
import { Alert } from 'react-native'
import { expect, test, vi } from 'vitest'
import { showDialog } from '@/core/message/showDialog'
import { kel_get } from '@/core/request/kel_get'
import { nativeShare } from '@/core/share/nativeShare'
import { olderHost } from './olderHost'

test('the older host shows what a member sees who never updated', async () => {
  const { overlays } = startHost(olderHost)
  const alert = vi.spyOn(Alert, 'alert')
  const fetch = vi.spyOn(globalThis, 'fetch')

  showDialog('删除', '不能恢复', [{ text: '好' }])
  expect(alert).toHaveBeenCalledOnce()
  nativeShare({ react_id: '1' })
  // The toast may come a little after the call, so it is polled for.
  await expect.poll(() => overlays.toast?.text).toBe('请升级至最新版本！')
  await kel_get('check/ok')
  expect(fetch).toHaveBeenCalledOnce()
})
