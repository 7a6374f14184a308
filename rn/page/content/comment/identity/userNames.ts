import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** Under which kinds of name members comment. */
export const CommentUserNameType = { nickname: 1, company: 3, formerCompany: 4, major: 5, realName: 6 } as const

const trackingWords: Record<number, string> = {
  1: 'name_type_gossip',
  3: 'name_type_company',
  4: 'name_type_excompany',
  5: 'name_type_major',
  6: 'name_type_realname',
}

export const nameTypeWord = (type?: number) => trackingWords[type ?? 0] ?? ''

type Names = readonly CommentUserName[]

const isRealName = ({ username_type }: CommentUserName) => username_type === CommentUserNameType.realName

/** Copies, each with its place, of which those that the test names are chosen. */
export const choose = (names: Names, isChosen: (name: CommentUserName) => boolean): CommentUserName[] =>
  names.map((name, idx) => ({ ...name, idx, is_default: isChosen(name) ? 1 : 0 }))

/** As they came, each with its place: by that it is chosen. */
export const withPlaces = (names: Names) => choose(names, ({ is_default }) => is_default === 1)

export const getDefaultName = (names: Names) => names.find(({ is_default }) => is_default === 1)

export const isOnlyContainsRealName = (names: Names) => names.every(isRealName)

/** The real names alone, the first of them chosen. */
export function onlyRealNames(names: Names) {
  const realNames = names.filter(isRealName)
  return choose(realNames, name => name === realNames[0])
}

/** The same for a list that is in use: one without other names stays as it is. */
export const getCommentRealName = (names: Names) => (isOnlyContainsRealName(names) ? names : onlyRealNames(names))

interface Disputed {
  is_company_complaint?: unknown
}

interface Target {
  defaultUserNames?: Names | null
  /** The content, the comment and the answer that is being answered. */
  main?: Disputed | null
  cmt1?: Disputed | null
  cmt2?: Disputed | null
}

/** Whom the input offers: a complaint about a company is answered under the real name only. */
export function getCommentUserNames({ defaultUserNames, main, cmt1, cmt2 }: Target): Names {
  const isDisputed = [main, cmt1, cmt2].some(part => part?.is_company_complaint)
  return isDisputed ? getCommentRealName(defaultUserNames ?? []) : (defaultUserNames ?? [])
}

/** The whole list with another one chosen, which its place names. A list without that place keeps the one it has. */
export function changeUserNames(names: Names, { idx = -1 }: Pick<CommentUserName, 'idx'>) {
  const chosen = names[idx]
  return chosen ? choose(names, name => name === chosen) : names
}

/** What the member chose last, where it is still offered; nothing is chosen where it is not. */
export function chooseSaved(names: Names, saved: Partial<CommentUserName> = {}) {
  const ofKind = names.filter(({ username_type }) => username_type && username_type === saved.username_type)
  // Two former companies are of one kind, and the member named one of them. Where its name is gone, the kind counts.
  const named = ofKind.filter(({ display_name }) => display_name === saved.display_name)
  const last = named.length > 0 ? named : ofKind
  return choose(names, name => last.includes(name))
}

/** The real name is chosen where nothing else is. */
export const orRealName = (names: CommentUserName[]) => (getDefaultName(names) ? names : choose(names, isRealName))
