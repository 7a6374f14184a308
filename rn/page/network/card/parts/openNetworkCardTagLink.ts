import { AppConfig } from '@/core/config/AppConfig'
import { type Opener, openSchema, openWebPage } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'
import type { CardTag } from '@/page/record/person/ContactCardData'

type TagLink = Pick<CardTag, 'url' | 'tag_type' | 'tag_text' | 'query_param'>

/** Opens what a tag of a person leads to, such as the people who share it. */
export function openNetworkCardTagLink({ url, tag_type, tag_text, query_param }: TagLink, react_id: Opener = '') {
  if (url?.startsWith(AppConfig.node)) openWebPage(url, '', false, '')
  else if (url)
    openSchema(react_id, appendParams(url, { tag_type, query_param, tag_text, from: 'network_common_card' }))
}
