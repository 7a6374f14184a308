import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { kel_get } from '@/core/request/kel_get'

interface Reply {
  result?: string
  show_page?: unknown
  colleagues?: unknown
}

/** Invites the member to verify how he knows colleagues, when there are any. The page that asks is not told. */
export async function jump_verified(source: string) {
  const path = 'sdk/profile/get_not_verified_colleagues'
  const reply = await kel_get<Reply>(path, { source }, AppConfig.node).catch((): Reply => ({}))
  const { result, show_page, colleagues } = reply
  if (result !== 'ok' || show_page !== true) return
  const query = { colleagues: toJson(colleagues), source, from: source }
  openNodePage('profile/relation_certification', query, { title: '关系身份认证', flag: false })
}
