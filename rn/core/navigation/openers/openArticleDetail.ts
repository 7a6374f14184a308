import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'

interface Options {
  id: string | number
  efid?: string | number
  title?: string
  queries?: object
}

/** Opens an article. The caller's own queries win on the screen, and lose on the web page. */
export function openArticleDetail({ id, efid, title, queries }: Options) {
  if (KeltoNative.open_schema) openSchema(currentPage, screenRoute('HeadLineDetail', { fid: id, efid, ...queries }))
  else openNodePage('article/detail', { ...queries, fid: id, efid }, { title })
}
