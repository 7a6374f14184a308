/*
 * Leads from the settings page to app screens. Nothing is asked or told, and the page stays open.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { WebPages } from './WebButton'

/** Behind "更多" on the job tab. */
const pages: WebPages = {
  'jobs/c/settings': [
    { text: '安全求职', open: () => screenRoute('SafeJobHuntPage'), stays: true },
    { text: '隐藏手机号', open: () => screenRoute('VirtualPhonePrivacyPage'), stays: true },
    { text: '完善资料', open: () => screenRoute('CanTalkCollection'), stays: true },
  ],
}

export default pages
