/*
 * Chooses by the active tab and the kind of circle what is opened: the scoring tab goes straight
 * to its own publishing page, while the others pass openEditor a function that publishes to a
 * combination or a single company.
 */
import { openSubjectPublish } from '@/page/content/anonymous/scoring/openSubjectPublish'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import {
  type CirclePublishOptions,
  publishComboCompanyGossip,
  publishCompanyGossip,
} from '@/page/content/circle/publish/companyCirclePublish'
import { openEditor } from '@/page/content/openEditor'

/** Opens the editor for the circle and the tab that are shown now, if the member may publish. */
export function openCircleEditor(circle: CompanyCircleRootStore, options?: CirclePublishOptions) {
  const { selectedWebcid, comboCircleType: combo_circle_type, getActiveTab: tab, react_id } = circle
  const { activeStore, scoringSubjectListStore: themes } = circle
  if (activeStore === themes)
    return openSubjectPublish({ react_id, webcid: selectedWebcid, publishType: themes.publishType })
  // The options come last, so a tab_id given there wins over the tab that is shown.
  const written = { tab_id: tab?.id, ...options }
  return openEditor(() =>
    circle.isCombinationCircle
      ? publishComboCompanyGossip(react_id, { ...written, combo_circle_id: selectedWebcid, combo_circle_type })
      : publishCompanyGossip(react_id, selectedWebcid, written),
  )
}
