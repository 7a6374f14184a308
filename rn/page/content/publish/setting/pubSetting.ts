import { readRecord } from '@/core/events/formatData'
import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { toJson } from '@/core/host/Json'
import { number } from '@/core/record/values'

/** The settings of the post that is being written, as the host's editor takes them. */
export interface PubSetting {
  /** 1: it shows the author's community identity. */
  cmty_identity: number
  /** 1: comments under real names only. */
  comment_support_type: number
  /** 1: the author's watermark lies on its pictures. */
  user_watermark: number
  /** One of `PUB_DECLARATION_OPTIONS`, or 0. */
  pub_declaration: number
}

type Unread = { [Name in keyof PubSetting]?: unknown }

/** The whole record from whatever is known of it. A declaration in `overrides` counts even when it says nothing. */
export const buildPubSettingPayload = (settings: Unread, overrides: Unread = {}): PubSetting => ({
  cmty_identity: number(settings.cmty_identity) ?? 1,
  comment_support_type: number(settings.comment_support_type) ?? 0,
  user_watermark: number(settings.user_watermark) ?? 0,
  pub_declaration: number(overrides.pub_declaration ?? settings.pub_declaration) ?? 0,
})

/** What the host hands over as text. */
export const parseInfoToPubSetting = (info: unknown): Unread => readRecord(info)

export const sendPubSettingChanged = (settings: Unread) =>
  sendBroadcastAtChannel(BroadcastChannelNative, 'pub_setting_changed', toJson(settings))

/** Publishing goes on where it was held back for a declaration. */
export const sendPubDeclarationInterceptContinue = () =>
  sendBroadcastAtChannel(BroadcastChannelNative, 'pub_continue', toJson({ action: 'continue' }))
