import { sample } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { RIGHT_KEYS, type RightKey, rightIcons } from '@/page/growth/level/rightKinds'

const right = record({ url: text, lock: flag, title: text, desc: text })

/** What a level is good for. */
export interface LevelRight extends Shaped<typeof right> {
  key: RightKey
  icon: string
  level: number
  url: string
}

const rightsReply = record({
  uid: text,
  trackable_token: text,
  /** 1 for an active member. */
  vip_status: number,
  /** A card for each level, and at the end a list of tips. */
  data: listOf(asItCame<unknown>()),
})
const levelCard = record({ card_level: number })

const upgradeTarget = (isMember: boolean) =>
  isMember ? screenRoute('LevelTask') : `${AppConfig.node}uh_memlist?fr=level_center_benefit`

/** The rights of each level, the open ones first, and one of the tips. */
export async function fetchEquityList() {
  const reply = await kel_get('/n/platform/api/member/get_rights_list', null, AppConfig.node).then(readAs(rightsReply))
  const { uid = '', trackable_token = '', vip_status, data = [] } = reply
  const rightOf = (card: object, key: RightKey, level: number): LevelRight | undefined => {
    const known = right((card as Record<string, unknown>)[key])
    if (!known) return undefined
    const url = known.lock
      ? upgradeTarget(vip_status === 1)
      : // biome-ignore lint/suspicious/noTemplateCurlyInString: the server writes them so
        (known.url ?? '').replace('${id}', () => uid).replace('${trackable_token}', () => trackable_token)
    return { key, icon: rightIcons[key], ...known, url, level }
  }
  const list = data.slice(0, -1).map(given => {
    const card = levelCard(given) ?? {}
    const rights = RIGHT_KEYS.flatMap(key => rightOf(card, key, card.card_level ?? 0) ?? [])
    return [...rights.filter(({ lock }) => !lock), ...rights.filter(({ lock }) => lock)]
  })
  return { list, tipText: sample(listOf(text)(data.at(-1)) ?? []) }
}

/** Asks for a right that leads nowhere by itself. */
export const getEquity = (rights_name: string) =>
  kel_get<{ url?: unknown }>('/n/platform/api/member/get_right', { rights_name }, AppConfig.node)

/** Whose names stand here alone until the server's own are known. */
const scoreChange = record({ id, title: text, score: number, crtime: text })
export interface ScoreChange extends Shaped<typeof scoreChange> {}

const history = record({ data: listOf(scoreChange), has_more: flag, lastId: number })

/** What has raised and lowered the score, the last first. */
export async function fetchRecordList(lastId: number) {
  const reply = await kel_get('/n/platform/api/level/level-score-history', { lastId }, AppConfig.node).then(
    readAs(history),
  )
  const { data: list = [], has_more, lastId: next = lastId } = reply
  // Without a new cursor the same page would come again, for ever.
  return [{ list, remain: Boolean(has_more) && next !== lastId }, next] as const
}
