import type { Context } from 'hono'
import { type LayoutSwitches, layoutsHeader } from '../layouts'

type Start = Exclude<LayoutSwitches['job_tab_start'], '0'>

/** Whether the job tab is to begin with one of these: the phone's switch says with which. */
export function startsWith(c: Context, ...starts: Start[]) {
  const start = new URLSearchParams(c.req.header(layoutsHeader)).get('job_tab_start')
  return starts.some(wanted => wanted === start)
}
