/*
 * Fetches the two lists of people whose posts the member has blocked, one of real names and one of
 * anonymous identities, and lifts a block in either. The getters leave `list` untyped, and
 * readBlocked turns it into members.
 */
import { KTNet } from '@/core/bridge/KTNet'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'

const member = record({
  id,
  block_id: id,
  /** Of an anonymous identity. */
  target_guid: id,
  avatar: text,
  mem_id: number,
  mem_st: number,
  name: text,
  company: text,
  position: text,
  judge: number,
  position_judge: number,
  trackable_token: text,
})

/** Whose posts the member does not see. */
export interface BlockedMember extends Shaped<typeof member> {}

const members = listOf(member)

/** The list in a reply; nothing when the login has expired. */
export const readBlocked = (reply?: { list?: unknown }) => reply && (members(reply.list) ?? [])

const { ktGet, ktPost, NODE_HOST } = KTNet

export const getRealBlockNameUser = () =>
  ktGet<{ list?: unknown }>('user_conf/privacy_hide_its_feed', { jsononly: 1 }, NODE_HOST)

/**
 * A real-name block is lifted by the id of the block itself, while an anonymous one needs
 * `target_guid`, so the two calls are not interchangeable.
 */
export const unBlockRealNameUser = ({ block_id }: BlockedMember) =>
  ktGet('feed/v5/unblock_user', { block_id }, undefined, { outlivesPage: true })

export const getGossipBlockNameUser = () => ktGet<{ list?: unknown }>('go_tamsk/external/v2/get_gossip_block_user_list')

export const unBlockGossipNameUser = ({ target_guid }: BlockedMember) =>
  ktPost('go_tamsk/external/v2/block_gossip_user', { target_guid, is_block: 0 }, undefined, { outlivesPage: true })
