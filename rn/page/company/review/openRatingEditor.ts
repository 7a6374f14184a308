/*
 * Opens the rating editor by handing openEditor a callback that does the navigation. A company
 * without a webcid still gets there, and the editor then shows its missing-account view.
 */
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { openEditor } from '@/page/content/openEditor'

interface RatedCompany {
  webcid?: number | string
  cname?: string
}

/** `fr` says where the member begins. */
export const openRatingEditor = (page: PageContextValue, { webcid, cname }: RatedCompany, fr: string) =>
  openEditor(() => openSchema(page, screenRoute('CompanyRatingEditor', { webcid, cname, fr })))
