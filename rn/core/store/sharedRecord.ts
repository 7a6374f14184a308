import { createAtom, type IAtom } from 'mobx'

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
