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
const isNickname = ({ username_type }: CommentUserName) => username_type === CommentUserNameType.nickname

/** Copies, each with its place, of which those that the test names are chosen. */
export const choose = (names: Names, isChosen: (name: CommentUserName) => boolean): CommentUserName[] =>
  names.map((name, idx) => ({ ...name, idx, is_default: isChosen(name) ? 1 : 0 }))

/** As they came, each with its place: by that it is chosen. */
export const withPlaces = (names: Names) => choose(names, ({ is_default }) => is_default === 1)

export const getDefaultName = (names: Names) => names.find(({ is_default }) => is_default === 1)

/** The member's own feed would tell who writes under another name. */
export const mayForward = (name?: CommentUserName) => name !== undefined && isRealName(name)

export const isOnlyContainsRealName = (names: Names) => names.every(isRealName)

/** Under these the member writes where the host has kept no names. The server knows the rest. */
export const unnamed = {
  nickname: { username_type: CommentUserNameType.nickname, display_name: '社区昵称', is_default: 1, idx: 0 },
  realName: { username_type: CommentUserNameType.realName, display_name: '实名', is_default: 1, idx: 0 },
} satisfies Record<string, CommentUserName>

/** The real names alone, the first of them chosen. */
export function onlyRealNames(names: Names) {
  const realNames = names.filter(isRealName)
  if (names.length > 0 && realNames.length === 0) return [unnamed.realName]
  return choose(realNames, name => name === realNames[0])
}

/** The same for a list that is in use: one without other names stays as it is. */
export const getCommentRealName = (names: Names) => (isOnlyContainsRealName(names) ? names : onlyRealNames(names))

/** A member has one nickname and one real name, whatever they are called by now; companies are told apart. */
const isSameName = (one: CommentUserName, other: CommentUserName) =>
  one.username_type === other.username_type &&
  (isRealName(one) || isNickname(one) || one.display_name === other.display_name)

/** The same name in another list, where it may have another place. */
export function findName(names: Names, wanted: CommentUserName) {
  const same = names.filter(name => isSameName(name, wanted))
  return same.find(({ idx }) => idx === wanted.idx) ?? same[0]
}

interface Post {
  is_freeze?: unknown
  is_company_complaint?: unknown
  is_my_gossip?: unknown
  author_info?: { username_type?: number; name?: string }
}

interface Comment {
  is_company_complaint?: unknown
  u?: { username_type?: number; name?: string }
}

/** What a comment is written under: the content, and the comment and the answer that it answers. */
export interface Above {
  main?: Post | null
  cmt1?: Comment | null
  cmt2?: Comment | null
}

/** Under a disputed text nobody hides behind another name. */
export const isForRealNames = ({ main, cmt1, cmt2 }: Above) =>
  Boolean(main?.is_freeze) || [main, cmt1, cmt2].some(text => text?.is_company_complaint)

/** Under which name the member has spoken above: who goes on under another one gives both away. */
function spokenAs(names: Names, { main, cmt1, cmt2 }: Above) {
  const nickname = names.find(isNickname)
  const isOwn = ({ u }: Comment) =>
    u?.username_type === CommentUserNameType.nickname && u.name === (nickname?.nickname || nickname?.display_name)
  if (nickname && [cmt1, cmt2].some(comment => comment && isOwn(comment))) return nickname
  if (!main?.is_my_gossip) return undefined
  const { username_type, name: display_name } = main.author_info ?? {}
  return findName(names, { username_type, display_name }) ?? nickname
}

/** Whom the input offers, and with whom it begins. */
export function getCommentUserNames({
  defaultUserNames,
  ...above
}: Above & { defaultUserNames?: Names | null }): Names {
  const names = defaultUserNames ?? []
  if (isForRealNames(above)) return getCommentRealName(names)
  const spoken = spokenAs(names, above)
  return spoken ? choose(names, name => name === spoken) : names
}

interface Written {
  /** Under which name it was begun. */
  writer?: CommentUserName
  hasContent: boolean
}

/**
 * The names beside a text, with the one under which it goes out. A text keeps the name under which it was begun, whatever
 * is chosen elsewhere or comes late. Where that one is not offered any more none is chosen: the member decides.
 */
export function namesBeside({ writer, hasContent }: Written, offered: Names): Names {
  if (!writer || offered.length === 0) return offered
  const kept = findName(offered, writer)
  return kept || hasContent ? choose(offered, name => name === kept) : offered
}

/** The whole list with another one chosen. A list without that one keeps the one it has. */
export function changeUserNames(names: Names, wanted: CommentUserName) {
  const chosen = findName(names, wanted)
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

/** Those that are offered, beginning with the one that the member chose last, else with the first. */
export function beginWithSaved(offered: Names, saved: Names) {
  const last = getDefaultName(saved)
  const names = last ? chooseSaved(offered, last) : withPlaces(offered)
  return getDefaultName(names) ? names : choose(names, name => name === names[0])
}

/** The real name is chosen where nothing else is. */
export const orRealName = (names: CommentUserName[]) =>
  getDefaultName(names) ? names : choose(names, name => name === names.find(isRealName))
