import type { ComponentType } from 'react'
import { createRootPage } from '@/core/store/createRootPage'
import { edu_exp, work_exp } from '@/page/profile/edit/store/experienceReducer'

// An editor's page with its store, which begins anew each time the page opens.

export const WorkExpEditorRoot = <Props extends object>(Page: ComponentType<Props>) =>
  createRootPage(Page, { work_exp })
export const EduExpEditorRoot = <Props extends object>(Page: ComponentType<Props>) => createRootPage(Page, { edu_exp })
