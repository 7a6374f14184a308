/*
 * Draws two small pieces over the job tab, both fed by the state in host.jobTab: a menu button and
 * a one-time guide. The button exists only while the tab has targets, and the guide only while one
 * is set.
 */
import { observer } from 'mobx-react-lite'
import { host } from './host'

const { jobTab, overlays } = host

/** Leads to what the page in the tab has named. */
export const JobTabMenu = observer(function JobTabMenu() {
  if (jobTab.targets.length === 0) return null
  // The choices are asked for at the tap, so the sheet lists the targets of that moment.
  const open = () => overlays.show({ kind: 'sheet', options: jobTab.choices(host.open) })
  return (
    <button type="button" className="home-search" aria-label="求职菜单" onClick={open}>
      <svg viewBox="0 0 24 24" aria-hidden="true">
        <path d="M5 12h.01M12 12h.01M19 12h.01" strokeWidth="3" />
      </svg>
    </button>
  )
})

/** Darkens all but the new ways, until it is tapped. */
export const JobTabGuide = observer(function JobTabGuide() {
  // endGuide is called without jobTab before the dot, so it must keep working when detached.
  const { guide, endGuide } = jobTab
  if (!guide) return null
  return (
    <button type="button" className="job-guide" aria-label="知道了" onClick={endGuide}>
      <span className="job-guide-gap" style={{ top: guide.offsetY }} />
      <span className="job-guide-text" style={{ top: guide.offsetY + 84 }}>
        {guide.hasJob ? '求职和招聘的进展，都在这里' : '简历、沟通和投递，都在这里'}
      </span>
    </button>
  )
})
