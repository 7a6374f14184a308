import type { ReactNode } from 'react'
import type { Store } from 'redux'
import { RootDialog } from '@/core/message/RootDialog'
import { type createAction, createReducer } from '@/core/store/createReducer'

/** What a page finds as its dialog: an empty record before the dialog has mounted, and nothing once it has gone. */
export type PageDialog = Partial<Pick<RootDialog, 'show' | 'popup' | 'hide'>> | null

interface Connected {
  store: Store
  createAction: typeof createAction
}

/** A root dialog that any connected component of the page finds in the slice `app`. */
export function createRootDialog({ store, createAction }: Connected) {
  const setDialog = createAction('app_setDialog')
  return <RootDialog ref={dialog => void store.dispatch(setDialog(dialog))} />
}

export const app = createReducer(
  { dialog: {} as PageDialog },
  { app_setDialog: (slice, { payload }: { payload: PageDialog }) => slice.set('dialog', payload) },
)

const isMounted = (dialog: unknown): dialog is RootDialog => dialog instanceof RootDialog && dialog.mounted

export const popupSafely = (dialog: unknown, content: ReactNode) =>
  isMounted(dialog) ? dialog.popup(content) : undefined

export const closeSafely = (dialog: unknown) => (isMounted(dialog) ? dialog.hide() : undefined)

/** Pages without a reducer store draw it themselves, and keep its reference. */
export default RootDialog
