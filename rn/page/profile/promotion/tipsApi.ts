/*
 * Loads and saves the member's broadcast, both through AppConfig.node. What is loaded is read
 * through the tips record, while the reply to a save goes to the caller as kel_post gives it.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { serverPaths } from '@/page/person/data/serverPaths'
import { contactCardData } from '@/page/record/person/ContactCardData'

const tips = record({ tip: text, card: contactCardData })

/** The member's broadcast, and the card that it stands on. */
export const loadTips = () => kel_get(serverPaths.broadcastText, null, AppConfig.node).then(readAs(tips))

export const saveTips = ({ tip }: { tip: string }) =>
  kel_post(serverPaths.saveBroadcastText, { tip }, AppConfig.node, { outlivesPage: true })
