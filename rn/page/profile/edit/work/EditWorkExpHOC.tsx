/*
 * Turns a plain form into an editor of a job. The course holds what is particular to jobs,
 * useExperienceEditor works by it, and withWorkEditor passes the result to the form as props,
 * together with the text of the save button and what is to be hidden. WorkFormProps is derived
 * from the hook's result, so what the hook gains reaches the type of the forms by itself.
 */
import type { ComponentType } from 'react'
import type { Described } from '@/page/profile/edit/description/aiDescription'
import { getAIDescriptionContext } from '@/page/profile/edit/editor/getAIDescriptionContext'
import { type EditorCourse, useExperienceEditor } from '@/page/profile/edit/editor/useExperienceEditor'
import { afterWorkSave } from '@/page/profile/edit/work/afterWorkSave'
import { askAboutCard, cardFields } from '@/page/profile/edit/work/cardChoice'
import { saveCompanyShield } from '@/page/profile/edit/work/companyShield'
import { workAnswers } from '@/page/profile/edit/work/workAnswers'
import { workFields } from '@/page/profile/edit/work/workFields'

/**
 * Stands outside the hook, so that each draw passes the same object.
 */
const course: EditorCourse<ReturnType<typeof workFields>> = {
  kind: 'work',
  fields: workFields,
  heard: workAnswers,
  mayBeSaved: askAboutCard,
  fieldsOf: cardFields,
  saveBeside: saveCompanyShield,
  leadOn: afterWorkSave,
}

const useWorkEditor = (formName?: string, closeStep?: () => void) => useExperienceEditor(course, formName, closeStep)

/** What a form of a job draws and calls. */
export type WorkFormProps = ReturnType<typeof useWorkEditor> & {
  getTitleBarRightText: () => string
  aiWorkDescriptionWorkExp: Described
  aiWorkDescriptionEnabled: boolean
  isHideDescription: boolean
  isHideWorkExpTag: boolean
}

/** What a page around the form may say. */
interface Options {
  isNoDescriptionStyle?: boolean
  isHideDescription?: boolean
  isHideWorkExpTag?: boolean
  closeStep?: () => void
}

/** A form with its name in the records. */
export type WorkFormComponent<Props> = ComponentType<Props> & { pingClassName?: string }

function withWorkEditor<Props extends object>(Form: WorkFormComponent<Props & WorkFormProps>) {
  return function EditedWork(props: Props & Options) {
    const editing = useWorkEditor(Form.pingClassName, props.closeStep)
    const { route, isSet } = editing.editor
    // A text in the route comes before the rest. Without one, work_add gives an empty text even if
    // newRegFormStyle is set, a form that is a step of something longer gives 提交, for example with
    // work_update, and the others give 保存.
    const getTitleBarRightText = () => {
      const guide = route.guideCompleteWorkExpType ?? ''
      const text = route.submitButtonText
      if (text) return text
      if (guide === 'work_add') return ''
      const isStep =
        isSet('newRegFormStyle') || props.isNoDescriptionStyle || ['work_update', 'work_up'].includes(guide)
      return isStep ? '提交' : '保存'
    }
    // The editor's values are spread after the props from outside and win where names are equal.
    // For hiding, either side is enough: false from the page around does not undo what the route
    // has set.
    return (
      <Form
        {...props}
        {...editing}
        getTitleBarRightText={getTitleBarRightText}
        aiWorkDescriptionWorkExp={getAIDescriptionContext(editing.editor)}
        aiWorkDescriptionEnabled
        isHideDescription={isSet('isHideDescription') || Boolean(props.isHideDescription)}
        isHideWorkExpTag={isSet('isHideWorkExpTag') || Boolean(props.isHideWorkExpTag)}
      />
    )
  }
}

/** The editor of a job around any form. It stands in a page with the store `work_exp`. */
export const EditWorkExpHOC = withWorkEditor
