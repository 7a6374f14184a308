/*
 * Hands the native share sheet a link to the circle's web page, titled with the name of its
 * company.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import { nativeShare } from '@/core/share/nativeShare'
import { appendParams } from '@/core/util/urls'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { entranceId } from '@/page/record/circle/CircleEntrance'

/** Shares the web page of the circle, which shows nothing of its posts. */
export function shareCircle({ react_id }: PageContextValue, { companys, selectedWebcid }: CompanyCircleRootStore) {
  // If the circle is not among companys, the name is empty and there is no icon: the title is then
  // just 同事圈, and the link still works from the id.
  const { name = '', icon: icon_url } = companys.find(entrance => entranceId(entrance) === selectedWebcid) ?? {}
  nativeShare({
    ...{ react_id, icon_url },
    title: `${name}同事圈`,
    desc: '同事们都在这里聊',
    url: appendParams(`${AppConfig.node}content/company-circle`, { webcid: selectedWebcid }),
  })
}
