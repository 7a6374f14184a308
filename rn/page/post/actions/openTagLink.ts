import { AppConfig } from '@/core/config/AppConfig'
import { openSchema, openWebPage } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'

interface CardTag {
  url?: string
  tag_type?: unknown
  tag_text?: string
  query_param?: unknown
}

/** Opens what the tag of a card stands for: a web page of the network, or a route that learns of the tag. */
export function openTagLink({ url, tag_type, tag_text, query_param }: CardTag, react_id = '') {
  if (!url) return
  if (url.startsWith(AppConfig.node)) openWebPage(url, '', false, '')
  else openSchema(react_id, appendParams(url, { tag_type, query_param, tag_text, from: 'network_common_card' }))
}
