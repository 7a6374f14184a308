import { escapeRegExp } from 'es-toolkit'
import { canJumpToDrefLink, webHost } from '@/components/richText/markup/canJumpToDrefLink'
import { parseDrefTags } from '@/components/richText/markup/parseDrefTags'
import { leadsSomewhere } from '@/components/richText/nodes/readTarget'
import { toast } from '@/core/message/toast'
import { type Opener, openSchemaThrottle } from '@/core/navigation/openSchema'

const profilePage = new RegExp(`^https?://([^/?#]*@)?${escapeRegExp(webHost)}(:\\d*)?/(contact|profile)/detail`, 'i')

/** Whether a link may be opened. A comment leads to the profiles of those alone whom it names with their token. */
export const mayOpenUrl = (url: string, comment?: string) =>
  leadsSomewhere(url) &&
  (comment === undefined || !profilePage.test(url) || canJumpToDrefLink(url, parseDrefTags(comment)))

/** What an author writes for colleagues bears this link. It opens nothing. */
export const isCompanyLink = (url?: string) => url === 'company' || url === 'vornkelto://company'

/** Opens what was pressed in a marked text. Of a comment under a post or an article, give the text too. */
export function openRichTextUrl(opener: Opener, url?: string, comment?: string) {
  if (isCompanyLink(url)) toast('内容会优先推送给该公司员工')
  else if (url && mayOpenUrl(url, comment)) openSchemaThrottle(opener, url)
}
