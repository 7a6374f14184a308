import { openSubjectPublish } from '@/page/content/anonymous/scoring/openSubjectPublish'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import {
  type CirclePublishOptions,
  publishComboCompanyGossip,
  publishCompanyGossip,
} from '@/page/content/circle/publish/companyCirclePublish'

/** Opens the editor for the circle and the tab that are shown now, if the member may publish. Taps in haste open one. */
export async function openCircleEditor(circle: CompanyCircleRootStore, options?: CirclePublishOptions) {
  if (circle.isOpeningEditor) return
  circle.isOpeningEditor = true
  try {
    await openEditor(circle, options)
  } finally {
    circle.isOpeningEditor = false
  }
}

async function openEditor(circle: CompanyCircleRootStore, options?: CirclePublishOptions) {
  const { selectedWebcid, comboCircleType: combo_circle_type, getActiveTab: tab, react_id } = circle
  const { activeStore, scoringSubjectListStore: themes } = circle
  if (activeStore === themes)
    return openSubjectPublish({ react_id, webcid: selectedWebcid, publishType: themes.publishType })
  if (!(await badProfileIntercept())) return
  const written = { tab_id: tab?.id, ...options }
  return circle.isCombinationCircle
    ? publishComboCompanyGossip(react_id, { ...written, combo_circle_id: selectedWebcid, combo_circle_type })
    : publishCompanyGossip(react_id, selectedWebcid, written)
}
