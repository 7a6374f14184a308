/*
 * Supplies the searchable lists of the suggestion pages from the sample world. Both finders work
 * in two steps: the first call fixes the source and the callback, and the function it returns
 * turns each keyword into suggestions that report the chosen entry when pressed. findEntries also
 * offers the typed text itself, while findFriends gives only people who exist.
 */
import { avatarUrl, companyUrl } from '../../api/pictures/urls'
import { sampleCompanies } from '../../world/companies'
import { createWorld } from '../../world/createWorld'
import { friends } from '../../world/friends'
import { people, samplePeople } from '../../world/people'
import type { Suggestion } from './Overlay'

const governmentUnits = [
  '杭州市人力资源和社会保障局',
  '北京市市场监督管理局',
  '深圳市规划和自然资源局',
  '成都市公园城市建设管理局',
]
const departments = ['计算机学院', '经济管理学院', '外国语学院', '新闻与传播学院', '机械工程学院', '艺术设计学院']

interface Entry {
  text: string
  note?: string
  picture?: string
  id?: number
}

/**
 * The set drops repeated texts and keeps the first of each, so two people with one position give
 * one entry.
 */
const plain = (texts: string[]): Entry[] => [...new Set(texts)].map(text => ({ text }))

/** What the host's suggestion pages know, by the number of their kind. */
const entries: Record<number, Entry[]> = {
  7: plain(samplePeople.map(({ position }) => position)),
  8: sampleCompanies.map(({ id, fullName, industry, city }) => ({
    id,
    text: fullName,
    note: `${industry} · ${city}`,
    picture: companyUrl(id),
  })),
  11: plain(departments),
  100: plain(governmentUnits),
}

/**
 * Text and note are searched together, so a company is also found by its city. An empty keyword
 * matches everything.
 */
const filtered = (all: Entry[], keyword: string) =>
  all.filter(({ text, note = '' }) => `${text}${note}`.toLowerCase().includes(keyword.trim().toLowerCase()))

/** Finds entries of a kind. A text that is none of them can be taken as it stands. */
export const findEntries =
  (kind: number, onChoose: (entry: Entry) => void) =>
  (keyword: string): Suggestion[] => {
    const known = entries[kind] ?? []
    const own = keyword.trim()
    // This comparison minds upper and lower case, unlike the filter: typing 'abc' where 'ABC' is
    // known offers both. A blank keyword is never offered as an entry.
    const isNew = own && !known.some(({ text }) => text === own)
    const found = isNew ? [{ text: own, note: '使用这个名称' }, ...filtered(known, keyword)] : filtered(known, keyword)
    return found.map(entry => ({ ...entry, onPress: () => onChoose(entry) }))
  }

/** The friends of a member. */
export function findFriends(member: number, onChoose: (friend: Entry) => void) {
  const world = createWorld()
  // An id without a person is dropped, and a member without friends gets an empty list.
  const known = [...(friends(world).get(member) ?? [])].flatMap(id => people(world).get(id) ?? [])
  const entries = known.map(
    ({ id, name, position }): Entry => ({
      id,
      text: name,
      note: position,
      picture: avatarUrl(id),
    }),
  )
  return (keyword: string): Suggestion[] =>
    filtered(entries, keyword).map(friend => ({ ...friend, onPress: () => onChoose(friend) }))
}
