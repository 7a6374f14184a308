import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'
import { gte } from '@/core/version/gte'

interface Opening {
  react_id: number | string
  /** The query of the page, as text. */
  params: string
  /** Once the host has opened it. */
  cb?: () => void
  data?: object
}

/** Opens the page of all answers to a comment. Older apps have one of the host's own. */
export function open_comment_lv2({ react_id, params, cb = () => {}, data = {} }: Opening) {
  const { version } = currentPage.auth_info
  const isOld = version && !gte(version, '5.1.88')
  const route = isOld ? 'vornkelto://feedcommentlv2?' : `${screenRoute('CommentLevel2Page', { pannable: 1 })}&`
  openSchema(String(react_id), route + params, data, cb)
}
