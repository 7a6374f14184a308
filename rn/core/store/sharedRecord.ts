import { createAtom, type IAtom } from 'mobx'
import { isSameId } from '@/core/util/isSameId'

const atoms = new WeakMap<object, IAtom>()

function atomOf(record: object) {
  let atom = atoms.get(record)
  if (!atom) {
    atom = createAtom('record')
    atoms.set(record, atom)
  }
  return atom
}

/**
 * The record, for an observer: it is drawn again when the record changes, and nothing else is. Server records are thus
 * held as they came, however large they are.
 */
export function watchRecord<T extends object>(record: T): T {
  const isSeen = atomOf(record).reportObserved()
  if (__DEV__ && !isSeen) throw new Error('Only an observer can watch a record')
  return record
}

/** Changes a record in place and tells whoever watches it. */
export function changeRecord<T extends object>(record: T, change: (record: T) => void) {
  change(record)
  atomOf(record).reportChanged()
}

/** The same for the record with this id, wherever it stands in a list. */
export function changeById<T extends { id?: unknown }>(
  records: readonly (T | undefined)[],
  id: unknown,
  fields: Partial<T>,
) {
  for (const record of records) {
    if (record && isSameId(record.id, id)) changeRecord(record, () => Object.assign(record, fields))
  }
}
