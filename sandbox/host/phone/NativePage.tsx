/*
 * Fills the place of a page with a drawing, an explanation and the data the page was opened with.
 * The wording depends on whether the page is of the native kind and whether it belongs to a tab; a
 * tab gets no title bar. Buttons for the page and for a workflow step follow below.
 */
import type { OpenPage } from '../native/PageStack'
import { PageButtons } from './PageButtons'
import { StandIn } from './StandIn'
import { StepButtons } from './StepButtons'
import { TitleBar } from './TitleBar'

const drawing = (
  <>
    <rect x="34" y="8" width="52" height="80" rx="9" />
    <path d="M46 30h28M46 42h28M46 54h16" />
    <circle cx="60" cy="76" r="3" />
  </>
)

/** Stands where the device would show a page that is not here: the native application's own. */
export function NativePage({ page }: { page: OpenPage }) {
  const { kind, target, title, req, react_id, tab } = page
  const { component, query, ...handed } = req
  // Both sources become one flat list. Where a name occurs in both, the value from req replaces
  // the one from query.
  const fields = { ...query, ...handed }
  return (
    <div className="native-page">
      {!tab && <TitleBar title={title || component || '原生页面'} />}
      {kind === 'native' ? (
        <StandIn
          drawing={drawing}
          title={tab ? tab.title : '这是原生应用的页面'}
          text={tab ? '真机上，这个标签由原生应用来画。' : '真机上会从这里进入原生应用。'}
          fields={tab ? fields : { 路由: target.split('?')[0], ...fields }}
        />
      ) : (
        <StandIn
          drawing={drawing}
          title={tab ? tab.title : '这个页面还没有做'}
          text={tab ? `做好 ${target} 后会在这里。` : `还没有以 ${target} 注册的页面。`}
          fields={fields}
        />
      )}
      <PageButtons page={page} />
      <StepButtons react_id={react_id} />
    </div>
  )
}
