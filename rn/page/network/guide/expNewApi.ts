/*
 * Holds the requests behind the list of new people: welcoming them, reading and setting the
 * permissions, and fetching the people by page. Replies that are used pass through readAs with a
 * record that names the expected fields.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { kt_get } from '@/core/request/kt_get'
import { serverPaths } from '@/page/network/data/serverPaths'
import { contactCardData } from '@/page/record/person/ContactCardData'

const welcomed = record({ result: text, msg: text, success_uids: listOf(id) })

/** Greets new people. Without ids the server knows whom. */
export const batchWelcome = (ids?: readonly (number | string)[]) =>
  kt_get('contact/exp_new/do_welcome', { uids: ids?.join(',') }).then(readAs(welcomed))

const auth = record({ auth_type: number, title: text, desc: text, is_auth: flag }, 'auth_type')

/** Something that the member can allow, so that more people are found. */
export interface ExpansionAuth extends Shaped<typeof auth> {}

export const getAuthList = () => kt_get('contact/exp_new/get_auth_list').then(readAs(record({ list: listOf(auth) })))

/**
 * The reply is handed on as it came, without a record to shape it.
 */
export const setAuthStatus = (auth_type: number, is_auth: number) =>
  kt_get('contact/exp_new/set_auth_status', { auth_type, is_auth }, { outlivesPage: true })

const people = record({ contacts: listOf(contactCardData), remain: flag })

/**
 * Gives the page and the number of the next one as a pair. Asked for page 2, it fetches up to 20
 * people and names 3 as next; remain tells whether more are left.
 */
export async function findExpansionPeople(page: number) {
  const { contacts: list, remain } = await kel_get(serverPaths.expansionPeople, { page, count: 20 }).then(
    readAs(people),
  )
  return [{ list, remain }, page + 1] as const
}
