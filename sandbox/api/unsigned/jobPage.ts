/*
 * Serves a job as a complete HTML document with its style and script inline. The handler finds the
 * job by its `ejid`, builds the body from it and sets that into the frame. From then on the script
 * talks to the app in messages: a text that starts with `VISIBILITY` carries JSON, and the type
 * `show` is answered with the menu's entries. The dislike entry and the button both post
 * `JD_GO_SLIDE_NEXT`.
 */
import { Hono } from 'hono'
import { html, raw } from 'hono/html'
import { companies } from '../../world/companies'
import { jobMarket } from '../../world/jobMarket'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'

const style = `
  body { margin: 0; padding: 20px 16px 96px; color: #15161f; background: #fff; font: 15px/24px sans-serif }
  h1 { margin: 0; font-size: 21px; line-height: 30px }
  .salary { color: #0052ff; font-weight: 600 }
  .facts { color: #6e727a }
  h2 { margin: 24px 0 8px; font-size: 16px }
  button { position: fixed; inset: auto 16px 24px; height: 44px; border: 0; border-radius: 22px; color: #fff;
    background: #0052ff; font-size: 16px }
  @media (prefers-color-scheme: dark) { body { color: #e8eaef; background: #1b1c21 } }
`

/** It tells the app around it what the menu holds, and when the member wants the next job. */
const script = `
  const tell = text => (window.ReactNativeWebView ?? window).postMessage(text)
  window.jdReport = () => alert('已收到举报')
  window.jdDislike = () => tell('JD_GO_SLIDE_NEXT')
  const menu = [{ title: '举报职位', callback: 'jdReport()' }, { title: '不感兴趣', callback: 'jdDislike()' }]
  const hear = ({ data }) => {
    if (typeof data !== 'string' || !data.startsWith('VISIBILITY')) return
    const { type } = JSON.parse(data.slice('VISIBILITY'.length))
    document.body.dataset.visibility = type
    if (type === 'show') tell(JSON.stringify({ type: 'rightTitleMessage', more_items: menu }))
  }
  window.addEventListener('message', hear)
  document.addEventListener('message', hear)
  document.querySelector('button')?.addEventListener('click', () => tell('JD_GO_SLIDE_NEXT'))
`

/** The page of a job on the web, as the pager of opportunities holds one for each. */
export const jobPage = new Hono<ApiEnv>().basePath('/web/jobs/detail')

jobPage.get('/:ejid', c => {
  // Without a match the page still comes with status 200, and says that the job is no longer
  // valid.
  const job = jobMarket(c.var.world).find(job => ejidOf(job) === c.req.param('ejid'))
  const company = companies(c.var.world).get(job?.company ?? 0)
  // Salaries are shown in thousands: 15000 and 25000 give `15k-25k`. Without a job both stay
  // undefined, and the branch that divides them is not taken.
  const [from, to] = job?.salary ?? []
  const body = job
    ? html`<h1>${job.title}</h1>
        <div class="salary">${Number(from) / 1000}k-${Number(to) / 1000}k</div>
        <div class="facts">${[company?.name, job.city, job.years, job.degree].filter(Boolean).join(' · ')}</div>
        <h2>职位描述</h2>
        <div>${job.description}</div>
        <button type="button">看下一个</button>`
    : html`<h1>当前职位已失效</h1>`
  // `html` escapes the values put into it, so a title with `<` shows as text. Style and script go
  // through `raw`, because escaped quotes and arrows would break the script. A page without a job
  // has no button, hence the script's `?.` there.
  return c.html(html`<!doctype html>
    <html lang="zh-CN">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${job?.title ?? '职位详情'}</title>
        <style>${raw(style)}</style>
      </head>
      <body>
        ${body}
        <script>
          ${raw(script)}
        </script>
      </body>
    </html>`)
})
