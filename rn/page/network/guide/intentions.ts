/*
 * Asks the server for the intentions a member can pick from and sends the picked ones back by
 * their types. A reply without a list counts as an empty one.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, flag, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/network/data/serverPaths'

const intention = record(
  { type: filledText, icon: text, title: filledText, subtitle: text, selected: flag },
  'type',
  'title',
)

/** Something that a member may want from the network. */
export interface Intention extends Shaped<typeof intention> {}

export const getIntentions = async () => {
  const { list = [] } = await kel_get(serverPaths.intentions, null, AppConfig.node).then(
    readAs(record({ list: listOf(intention) })),
  )
  return list
}

/**
 * The types travel as one string: ['job', 'hire'] is sent as "job,hire", so a type must not hold a
 * comma itself.
 */
export const saveIntentions = (types: readonly string[]) =>
  kel_get(serverPaths.saveIntentions, { types: types.join(',') }, AppConfig.node)
