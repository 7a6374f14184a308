import type { DrefTag } from '@/components/richText/markup/parseDrefTags'
import { AppConfig } from '@/core/config/AppConfig'

const secureAddress = /^https:\/\/([^/?#]*)([^?#]*)\??([^#]*)/i

/** Of the network's web pages. */
export const webHost = AppConfig.node.replace(/^https?:\/\/|\/.*$/g, '').toLowerCase()

/** Whether a text may open the profile that its link leads to: only one that was written with the member's token. */
export function canJumpToDrefLink(address: string, tags: DrefTag[]) {
  const [, host, path = '', query = ''] = secureAddress.exec(address.trim()) ?? []
  if (host?.toLowerCase() !== webHost) return false

  const id = memberOf(path, query)
  return Boolean(id) && tags.some(({ v, token }) => v === id && Boolean(token?.trim()))
}

function memberOf(path: string, query: string) {
  if (/^\/profile\/detail\/?$/.test(path)) {
    const pairs = query.split('&').map(pair => /^([^=]*)=?(.*)$/s.exec(pair) ?? [])
    return decode(pairs.find(([, name = '']) => decode(name) === 'dstu')?.[2])
  }
  return decode(/^\/contact\/detail\/([^/]+)\/?$/.exec(path)?.[1])
}

function decode(text = '') {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '))
  } catch {
    return undefined
  }
}
