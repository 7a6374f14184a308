/*
 * Turns the route's request into one flat query, places it in the page context and mounts a root
 * that keeps the article's store. The root starts the timing of the opening, asks for the article
 * and shows the feed once the store has it. Until then a fallback page stands there and reads the
 * store's status and error text. The loading effect hangs on the identity of the context object,
 * so that object has to stay the same while the page is open.
 */
import { useEffect, useState } from 'react'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { StateMessage } from '@/components/page/StateMessage'
import { ThemeProvider } from '@/components/theme/ThemeProvider'
import { plainReq } from '@/core/config/routeFields'
import { goBack } from '@/core/navigation/goBack'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { createRootPage } from '@/core/store/createRootPage'
import { articleOpening, PROF_MODULE_DETAIL_OPEN } from '@/page/content/article/articleOpening'
import { HeadlineDetailPage } from '@/page/content/article/HeadlineDetailPage'
import { useArticle } from '@/page/content/article/store/articleStore'
import { headlineDetailReducer } from '@/page/content/article/store/headlineDetailReducer'
import { deletedText, loadData } from '@/page/content/article/store/loadArticle'
import deleted from '@/resource/kit/state/deleted.png'

const route = record({ title: text })

const deletedPicture = getResourceUri({ url: deleted })

/** Loads the article. Its page is light whatever the app's theme is, as its text is. */
function HeadlineDetailRoot() {
  const context = usePageContext()
  const feed = useArticle(get => get('data')?.feed)
  useStatusBarStyle({ barLightStyle: true })
  // The clock starts before the request so that the measured time includes loading. A new context
  // object would run both calls again.
  useEffect(() => {
    articleOpening.logStart(PROF_MODULE_DETAIL_OPEN, context, context.crt)
    loadData(context, { show_type: 'show' })
  }, [context])

  return <ThemeProvider mode="light">{feed ? <HeadlineDetailPage feed={feed} /> : <NoArticle />}</ThemeProvider>
}

function NoArticle() {
  const context = usePageContext()
  // Anything other than 'error' is shown as loading, so a status that is not yet set never looks
  // like a failure.
  const status = useArticle(get => get('status'))
  // This text is both compared and displayed. When it equals deletedText the page offers only the
  // way back, since the retry of the loader below belongs to other failures.
  const reason = useArticle(get => get('error_msg'))
  return (
    <Page pageTitle={useRoute(route).title}>
      {reason === deletedText ? (
        <StateMessage
          state="error"
          image={deletedPicture}
          title={reason}
          btnText="返回"
          onPress={() => goBack(context.react_id)}
        />
      ) : (
        <BlockLoader
          status={status === 'error' ? 'error' : 'loading'}
          loaderErrorTitle={reason}
          onErrorClick={() => loadData(context, { show_type: 'refresh_show' })}
        />
      )}
    </Page>
  )
}

const Root = createRootPage(HeadlineDetailRoot, { headline_detail: headlineDetailReducer })

/** Links put what names the article into the query, pages of the app beside it: from here on it all lies in the query. */
export default function HeadLineDetail() {
  const page = usePageContext()
  // The initializer runs once per mount, and later changes of page are not taken over. Building
  // the object on each render would set off the loading effect again and again.
  const [context] = useState(() => ({ ...page, req: { ...page.req, query: queryOf(page.req) } }))
  return (
    <PageContext value={context}>
      <Root />
    </PageContext>
  )
}

function queryOf(req: RouteRecord) {
  // The component field is dropped and the rest become strings, with null and undefined turned
  // into ''. Fields { component: 'A', id: 5, title: null } give { id: '5', title: '' }, while 0
  // and false stay '0' and 'false'.
  const { component: _component, ...fields } = plainReq(req)
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, String(value ?? '')]))
}
