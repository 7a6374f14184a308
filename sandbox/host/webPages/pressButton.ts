import { AppConfig } from '@/core/config/AppConfig'
import { broadcast } from '../native/broadcast'
import type { HostParts } from '../native/HostParts'
import { networkOf } from '../native/methods/requests'
import { openTarget } from '../native/openTarget'
import { ownRecord } from '../native/ownRecord'
import type { OpenPage } from '../native/PageStack'
import type { WebButton } from './WebButton'

/** Does what the real web page would: asks its server, tells the other pages, leads on, and closes. */
export async function pressButton(
  host: HostParts,
  page: Pick<OpenPage, 'target' | 'react_id' | 'req'>,
  button: WebButton,
) {
  const { pathname, searchParams } = new URL(page.target, 'https://web.invalid')
  // Some addresses end in the id of what the page is about.
  const query = { id: pathname.split('/').at(-1) ?? '', ...Object.fromEntries(searchParams), ...page.req.query }
  const path = button.ask?.(query)
  if (path) {
    const response = await networkOf(host)(AppConfig.node + path, { add_common_params: true })
    const { result, error_msg } = (await response.json()) as { result?: string; error_msg?: string }
    if (result !== 'ok') return host.overlays.set({ toast: { text: error_msg ?? '操作失败' } })
  }
  const news = button.tell?.(query)
  if (news) {
    host.badges.hear(news.action)
    broadcast(host.emit, news.action, news.data as object)
  }
  const changes = button.changes?.()
  if (changes) ownRecord(host).change(changes)
  if (!button.stays) host.pages.close(page.react_id)
  const target = button.open?.(query)
  if (target) openTarget(host, target)
}
