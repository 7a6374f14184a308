import { type ComponentType, createContext, use, useEffect, useMemo, useState, useSyncExternalStore } from 'react'
import { useSelector, useStore } from 'react-redux'
import type { Store } from 'redux'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import {
  NewcomerEditor,
  type NewcomerSlice,
  register_profile_complete_page,
} from '@/page/profile/register/complete/NewcomerEditor'
import type { NewcomerInfo } from '@/page/profile/register/complete/newcomerInfo'

const EditorContext = createContext<NewcomerEditor | undefined>(undefined)

/** A page on which a newcomer fills in his profile. */
export function NewcomerRoot(Page: ComponentType) {
  function NewcomerPage() {
    const context = usePageContext()
    const store = useStore() as Store<NewcomerSlice>
    const [editor] = useState(() => new NewcomerEditor(context, store))
    useEffect(() => editor.close, [editor])
    const page = useMemo(() => ({ ...context, pageAB: editor.route.pageAB }), [context, editor])
    return (
      <PageContext value={page}>
        <EditorContext value={editor}>
          <Page />
        </EditorContext>
      </PageContext>
    )
  }
  return createRootPage(NewcomerPage, { register_profile_complete_page })
}

/** It stays the same, and draws nothing anew. */
export function useNewcomerEditor() {
  const editor = use(EditorContext)
  if (!editor) throw new Error('No NewcomerRoot above this component')
  return editor
}

/** What a row shows. Only another value draws it again: `useNewcomer(({ gender }) => gender)`. */
export const useNewcomer = <Value,>(read: (info: NewcomerInfo) => Value) =>
  useSelector(({ register_profile_complete_page: slice }: NewcomerSlice) => read(slice.get('userInfo')))

/** Once there is a record it stays in sight, whatever becomes of a later load. */
export const useNewcomerStatus = () =>
  useSelector(({ register_profile_complete_page: slice }: NewcomerSlice) =>
    slice.get('oldUserInfo') ? 'success' : slice.get('status') === 'error' ? 'error' : 'loading',
  )

export function useNewcomerSending() {
  const { sending } = useNewcomerEditor()
  return useSyncExternalStore(sending.subscribe, sending.getState).isSending
}
