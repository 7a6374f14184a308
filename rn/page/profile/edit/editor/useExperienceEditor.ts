import { useEffect, useState, useSyncExternalStore } from 'react'
import { useSelector } from 'react-redux'
import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { useLeave } from '@/core/form/useLeave'
import { showDialog } from '@/core/message/showDialog'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import type { ExpKind } from '@/page/person/postUpdateBg'
import { askToDelete, askToDeleteV1 } from '@/page/profile/edit/editor/deleteEdited'
import { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { isModified, leaveUnasked } from '@/page/profile/edit/editor/leaveEditor'
import { loadExperience } from '@/page/profile/edit/editor/loadExperience'
import { type AfterSave, type Course, saveEdited } from '@/page/profile/edit/editor/saveEdited'

export interface EditorCourse<Handlers> extends Course {
  kind: ExpKind
  /** What the rows of a form do. They are made once. */
  fields: (editor: ExperienceEditor) => Handlers
  /** What the pages that answer for a field say, by their action. */
  heard: Readonly<Record<string, (editor: ExperienceEditor, answer: unknown) => void>>
  /** Whether the save may go on. If not, it was asked about, and `save` goes on after the answer. */
  mayBeSaved?: (editor: ExperienceEditor, save: () => void) => boolean
}

/**
 * The course of an editor, from opening to closing: what its form draws, and what its buttons do. The page has the store
 * of its kind. A guide's step hands over how it closes.
 */
export function useExperienceEditor<Handlers>(
  course: EditorCourse<Handlers>,
  formName?: string,
  closeStep?: () => void,
) {
  const page = usePageContext()
  const [{ editor, handlers }] = useState(() => {
    const editor = new ExperienceEditor(course.kind, page, formName)
    return { editor, handlers: { ...actionsOf(editor, course), ...course.fields(editor) } }
  })
  useSelector(state => (state as Record<string, unknown>)[editor.settings.store])
  const { isSending } = useSyncExternalStore(editor.sending.subscribe, editor.sending.getState)

  useEffect(() => {
    loadExperience(editor)
    const stops = [
      userInfoChanged.hear(myInfo => editor.change({ myInfo })),
      hearBroadcasts((_message, { action }, payload) => course.heard[String(action)]?.(editor, payload)),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [editor, course])

  const { state } = editor
  const isChanged = isModified(editor, state)
  const asks = String(state.variables.edit_exp_stay_popup ?? '1') !== '0'
  const close = () => (asks ? goBack(page.react_id) : void leaveUnasked(editor, isChanged))
  const onClosePage = useLeave((asks || closeStep !== undefined) && isChanged, {
    close: closeStep ?? close,
    isOneOfSeveral: editor.isSet('isStep'),
    onQuestion: event => editor.track(`stay_popup.${event}`, { remind_page: editor.isNewExp() }),
  })
  return { ...state, ...handlers, isNewExp: editor.isNewExp(), isSending, onClosePage, editor }
}

const actionsOf = <Handlers>(editor: ExperienceEditor, course: EditorCourse<Handlers>) => ({
  onDone(fromTop?: boolean, check?: (() => boolean) | null, afterSave?: AfterSave) {
    if (!editor.isReady) return
    if (check && !check()) return
    const save = () => {
      editor.ifTopSave = fromTop
      void saveEdited(editor, course, { fromTop, afterSave })
    }
    if (course.mayBeSaved?.(editor, () => void saveEdited(editor, course, { afterSave })) ?? true) save()
  },
  onDelete: () => askToDelete(editor),
  onDeleteV1: () => askToDeleteV1(editor),
  reload: () => void loadExperience(editor),
  showDialog,
  updateInfo: editor.updateInfo,
  updateTags: editor.updateTags,
  initNeedCheckList: editor.initNeedCheckList,
  setNeedCheckFull: editor.setNeedCheckFull,
  getSelectedTags: editor.getSelectedTags,
  ping: editor.ping,
})
