import { toJson } from '@/core/host/Json'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'

interface PublishEntrance {
  react_id?: string
  /** The template that the member is to write on; 0 for none. */
  template_id?: number | string
  /** Names the page for the records of the publish page. */
  fr?: string
}

/** Tells the host what its publish button opens while the page is in front. */
export const changePublishSchema = ({ react_id = '', template_id, fr = '' }: PublishEntrance) =>
  KeltoNativeFeed.changePublishSchema?.(react_id, toJson({ template_id: Number(template_id) || 0, fr }))
