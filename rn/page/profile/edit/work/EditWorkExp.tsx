/*
 * Picks the form in which a job is edited by the route that led here. All forms are wrapped by
 * EditWorkExpHOC on load; when the page is drawn, formFor turns its request into the name of one,
 * and WorkEditor draws it inside WorkExpEditorRoot.
 */
import { mapValues } from 'es-toolkit'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { WorkExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { froms } from '@/page/profile/edit/store/froms'
import { EditWorkExpHOC } from '@/page/profile/edit/work/EditWorkExpHOC'

const route = record({
  from: text,
  guide_filed: text,
  isGuide: flag,
  guideCompleteWorkExpType: text,
  newRegFormStyle: flag,
})

import * as workForms from '@/page/profile/edit/work/workForms'

/**
 * Wrapped outside of drawing: a wrapper made anew each time would be another component to React,
 * and the form would lose its state.
 */
const editors = mapValues(workForms, form => EditWorkExpHOC(form))

/** Which form suits the way by which the member came. */
function formFor(req: RouteRecord): keyof typeof workForms {
  // The first match wins: certification_guide together with isGuide still gives the certification
  // page.
  const { from = '', guide_filed, isGuide, guideCompleteWorkExpType, newRegFormStyle } = readRoute(req, route)
  if (from === 'certification_guide') return 'WorkExpCertificationPage'
  if (guide_filed || isGuide) return 'WorkExpGuideForm'
  if (froms.renderSceneGuideFrom.includes(from)) return 'WorkExpTagCheckForm'
  if (guideCompleteWorkExpType || newRegFormStyle) return 'WorkExpCategoryForm'
  return 'EditWorkExpForm'
}

function WorkEditor() {
  const Editor = editors[formFor(usePageContext().req)]
  return <Editor />
}

/** The editor of one job. */
const EditWorkExp = WorkExpEditorRoot(WorkEditor)
export default EditWorkExp
