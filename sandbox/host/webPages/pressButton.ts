import { AppConfig } from '@/core/config/AppConfig'
import { broadcast } from '../native/broadcast'
import type { HostParts } from '../native/HostParts'
import { networkOf } from '../native/methods/requests'
import { openTarget } from '../native/openTarget'
import { ownRecord } from '../native/ownRecord'
import type { OpenPage } from '../native/PageStack'
import type { WebButton } from './WebButton'

interface Reply {
  result?: string
  error_msg?: string
  [field: string]: unknown
}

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
  let reply: Reply = {}
  if (path) {
    const ask = async () => (await networkOf(host)(AppConfig.node + path, { add_common_params: true })).json()
    // The connection may be lost, and the answer no reply.
    reply = await ask().catch(() => ({}))
    if (reply.result !== 'ok') return host.overlays.set({ toast: { text: reply.error_msg ?? '操作失败' } })
  }
  const news = button.tell?.(query, reply)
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
