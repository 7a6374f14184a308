/*
 * Reads a contact, saves the member's note about them and tells the pages that show them. A saved
 * note goes out as a broadcast, and `followNotes` writes it into the contact with the same `id`.
 */
import { broadcastOf } from '@/core/events/broadcastOf'
import type { Follow } from '@/core/list/Follow'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { changeById } from '@/core/store/sharedRecord'

/** What the member keeps about a person. */
const note = { relation: text, note: text }
const contact = record({ id: number, name: text, position: text, company: text, avatar: text, ...note }, 'id')
export interface Contact extends Shaped<typeof contact> {}

export async function getContact(params: { id?: number }) {
  const reply = await kel_get('check/contact', params)
  return readAs(record({ contact }))(reply).contact
}

/**
 * The fields of a contact may be absent, but a save must give both.
 */
export type ContactNote = Required<Pick<Contact, 'relation' | 'note'>>

const contactNoted = broadcastOf({ action: 'check_contact_noted', data: record({ id: number, ...note }, 'id') })

export async function saveNote(id: number, note: ContactNote) {
  // The broadcast waits for this request: if it fails, the error goes to the caller and no page
  // changes.
  await kel_post('check/contact_note', { id, ...note }, undefined, { outlivesPage: true })
  contactNoted.send({ id, ...note })
}

/**
 * `id` picks the contact, and the rest of the message is what changes in it.
 */
export const followNotes: Follow<Contact | undefined> = change =>
  contactNoted.hear(({ id, ...note }) => change(contacts => changeById(contacts, id, note)))
