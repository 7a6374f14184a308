import { readTarget } from '@/components/richText/nodes/readTarget'
import type { PressReport } from '@/components/richText/RichTextProps'
import { AppConfig } from '@/core/config/AppConfig'

/** The address that the host's view tells of a pressed node: for a member, the profile on the web. */
export function urlOfPress({ node, name, navigateUrl }: PressReport) {
  if (name === 't12') return readTarget(navigateUrl)
  if (name !== 'contact' || !navigateUrl || node.type === 'text') return navigateUrl
  const { v, ev } = node.attributes
  return `${AppConfig.node}contact/detail/${encodeURIComponent(v || ev || '')}`
}
