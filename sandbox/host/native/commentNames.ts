/*
 * Works out under which names a sample member may comment, and answers them as JSON text. The key
 * selects an ordered list of kinds, the member's data fills each kind with no, one or several
 * names, and the two are then joined into one numbered list. An unknown key, an unknown member or
 * the newcomer gets undefined instead of an empty list.
 */
import { toJson } from '@/core/host/Json'
import type { WorkExp } from '@/core/member/WorkExp'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { avatarUrl, companyUrl } from '../../api/pictures/urls'
import { accounts } from '../../world/accounts'
import { careers } from '../../world/careers'
import { sampleCompanies } from '../../world/companies'
import { createWorld } from '../../world/createWorld'
import { nicknames } from '../../world/gossip/nicknames'
import { veil } from '../../world/gossip/veil'
import { samplePeople } from '../../world/people'

const kinds = { nickname: 1, company: 3, formerCompany: 4, major: 5, realName: 6 }
type Kind = keyof typeof kinds

/** For each kind of content, under which names a member may comment. The first is chosen until they choose. */
const offered: Record<string, Kind[]> = {
  normal_comment_usernames: ['realName', 'company', 'formerCompany', 'major', 'nickname'],
  normal_comment_usernames_community_identity: ['nickname', 'company', 'formerCompany', 'major', 'realName'],
  circles_comment_usernames: ['company', 'nickname', 'realName'],
  combo_circle_comment_usernames: ['nickname', 'company', 'major', 'realName'],
  combo_circle_intern_comment_usernames: ['nickname', 'major', 'realName'],
}

/**
 * A job has ended only if its end date starts with a digit; a missing date or one given in words
 * counts as still running.
 */
const hasEnded = ({ end_date = '' }: WorkExp) => /^\d/.test(end_date)

/** The lists of names that the host keeps, as their JSON text. A new member has none yet. */
export function commentNames(key: string, { u }: AuthInfo) {
  const person = samplePeople.find(({ id }) => String(id) === u)
  // Looks at own keys only, so that a key such as "constructor" does not find something inherited
  // by every object.
  const list = Object.hasOwn(offered, key) ? offered[key] : undefined
  if (!person || !list || u === accounts.newcomer.u) return undefined

  const nickname = nicknames[person.id]
  const employer = sampleCompanies.find(({ id }) => id === person.company)
  const former = careers(createWorld()).get(person.id)?.work_exp.filter(hasEnded) ?? []
  const names: Record<Kind, { display_name: string; avatar: string; nickname?: string }[]> = {
    nickname: nickname ? [{ display_name: nickname, nickname, avatar: veil(nickname).avatar }] : [],
    company: employer ? [{ display_name: `${employer.name}员工`, avatar: companyUrl(employer.id) }] : [],
    formerCompany: former.map(({ company, cid }) => ({
      display_name: `前${company}员工`,
      avatar: companyUrl(Number(cid)),
    })),
    major: [{ display_name: `${person.school}校友`, avatar: veil(`${person.school}校友`).avatar }],
    realName: [{ display_name: person.name, avatar: avatarUrl(person.id) }],
  }
  // Numbering comes after flattening, so kinds without names leave no gaps and the default is the
  // first name that exists. For circles_comment_usernames and a member without a known employer,
  // the nickname gets idx 0 and is_default 1; without a nickname too, the real name does.
  return toJson(
    list
      .flatMap(kind => names[kind].map(name => ({ ...name, username_type: kinds[kind] })))
      .map((name, idx) => ({ ...name, idx, is_default: idx === 0 ? 1 : 0 })),
  )
}
