import { type ComponentType, createContext, use, useEffect, useState, useSyncExternalStore } from 'react'
import { useSelector, useStore } from 'react-redux'
import type { Store } from 'redux'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { type BusinessCard, complete_business_card } from '@/page/person/card/complete_business_card'
import { CardEditor, type CardSlice } from '@/page/profile/card/CardEditor'

const EditorContext = createContext<CardEditor | undefined>(undefined)

/** A page that edits the member's card. It is loaded when the page opens, and follows the own record. */
export function CardRoot<Props extends object>(Page: ComponentType<Props>) {
  function CardPage(props: Props) {
    const page = usePageContext()
    const store = useStore() as Store<CardSlice>
    const [editor] = useState(() => new CardEditor(page, store))
    useEffect(() => {
      editor.load()
      return userInfoChanged.hear(editor.follow)
    }, [editor])
    return (
      <EditorContext value={editor}>
        <Page {...props} />
      </EditorContext>
    )
  }
  return createRootPage(CardPage, { complete_business_card })
}

/** The editor of the page's card. It stays the same, and draws nothing anew. */
export function useCardEditor() {
  const editor = use(EditorContext)
  if (!editor) throw new Error('No CardRoot above this component')
  return editor
}

/** What a row shows of the card: `useCard(({ realname }) => realname)`. Only another value draws the row again. */
export const useCard = <Value,>(read: (card: BusinessCard, loaded: BusinessCard) => Value) =>
  useSelector(({ complete_business_card: slice }: CardSlice) => read(slice.get('userInfo'), slice.get('oldUserInfo')))

export const useCardStatus = () =>
  useSelector(({ complete_business_card }: CardSlice) => complete_business_card.get('status'))

/** Whether it is being saved. */
export function useCardSending() {
  const { sending } = useCardEditor()
  return useSyncExternalStore(sending.subscribe, sending.getState).isSending
}
