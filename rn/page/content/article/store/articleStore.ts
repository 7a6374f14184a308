import { useSelector } from 'react-redux'
import type { Store } from 'redux'
import type { PageContextValue } from '@/core/page/PageContext'
import { createAction } from '@/core/store/createReducer'
import type { ArticleSlice, ArticleState } from '@/page/content/article/store/articleSlice'

/** The store of the page, for what happens outside of a drawing. */
export function articleStore(context: PageContextValue) {
  const store = context.store as Store<ArticleState>
  return {
    get: <Field extends keyof ArticleSlice>(field: Field): ArticleSlice[Field] =>
      store.getState().headline_detail.get(field),
    dispatch: (type: string, payload: unknown) => void store.dispatch(createAction(type)(payload)),
  }
}

/** A part of what the page keeps: whoever reads it is drawn anew when that part has changed. */
export const useArticle = <Part>(read: (get: ReturnType<typeof articleStore>['get']) => Part) =>
  useSelector(({ headline_detail }: ArticleState) => read(field => headline_detail.get(field)))
