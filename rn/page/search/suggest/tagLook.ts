/*
 * Decides how a tag looks and where a press on it leads. The look follows from the type alone,
 * except for tags of the type ai_tag: theirs is drawn at random and then remembered by type and
 * text. The press is independent of the look and adds the values of the tag to the route that
 * comes with it.
 */
import { sample } from 'es-toolkit'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { getResourceUri } from '@/core/share/getResourceUri'
import { forRun } from '@/core/storage/runMemory'
import { toQuery } from '@/core/util/query'
import company from '@/resource/search/company.png'
import sparkBlue from '@/resource/search/sparkBlue.png'
import sparkOrange from '@/resource/search/sparkOrange.png'
import sparkViolet from '@/resource/search/sparkViolet.png'
import starBlue from '@/resource/search/starBlue.png'
import starOrange from '@/resource/search/starOrange.png'
import starViolet from '@/resource/search/starViolet.png'

interface TagColors {
  color: string
  backgroundColor: string
}

export interface TagLook {
  colorConfig: TagColors
  iconUrl: string
}

/**
 * Blue is also the fallback, for an unknown type as well as for a kind without a colour of its
 * own, such as company.
 */
const COLOR_CONFIG_MAP = {
  blue: { color: '#1641B9', backgroundColor: '#E6EEFF' },
  violet: { color: '#5B2FD6', backgroundColor: '#F0EAFF' },
  orange: { color: '#985900', backgroundColor: '#FFF1E0' },
}
type ColorName = keyof typeof COLOR_CONFIG_MAP

/** What a type of tag is about. */
const TAG_MAP: Partial<Record<string, string>> = {
  ai_tag: 'ai_tag',
  company: 'company',
  school: 'school',
  city: 'city',
}
const TAG_TO_COLOR_MAP: Partial<Record<string, ColorName>> = { school: 'violet', city: 'orange' }
const TAG_TO_ICON_MAP: Partial<Record<string, number | object>> = { company }
/**
 * Grouped by colour, so an icon can only be drawn together with the colours it belongs to.
 */
const AI_ICON_MAP: Record<ColorName, (number | object)[]> = {
  blue: [sparkBlue, starBlue],
  violet: [sparkViolet, starViolet],
  orange: [sparkOrange, starOrange],
}

/**
 * Holds only looks that were drawn. The others come out the same each time and need no memory.
 */
const aiLooks = forRun(() => new Map<string, TagLook>())

/** How a tag looks. One that a machine has made has a look by chance, which it keeps. */
export function getTagMeta(type: string, key: string): TagLook {
  // Type and text together, as in ai_tag_增长, so two texts may differ in look while one text keeps
  // its own.
  const name = `${type}_${key}`
  const known = aiLooks().get(name)
  if (known) return known
  const kind = TAG_MAP[type]
  if (!kind) return { colorConfig: COLOR_CONFIG_MAP.blue, iconUrl: '' }
  if (kind !== 'ai_tag') {
    const colorConfig = COLOR_CONFIG_MAP[TAG_TO_COLOR_MAP[kind] ?? 'blue']
    const icon = TAG_TO_ICON_MAP[kind]
    return { colorConfig, iconUrl: icon ? getResourceUri({ url: icon }) : '' }
  }
  // The colour is drawn first and then one of its two icons, which makes six possible looks.
  const color = sample(Object.keys(AI_ICON_MAP) as ColorName[])
  const look = { colorConfig: COLOR_CONFIG_MAP[color], iconUrl: getResourceUri({ url: sample(AI_ICON_MAP[color]) }) }
  // Without this each render would draw again and the tag would change its colours on the screen.
  aiLooks().set(name, look)
  return look
}

export interface TagItem {
  tag_type?: string
  tag_text?: string
  /** A route that has a query already. */
  url?: string
  query_param?: object
  from_tag_list?: number
  /** Stands where a tag is still to come. */
  isPlaceholder?: boolean
}

/** Opens the people of a tag. */
export function handleTagPress({ item, react_id, from }: { item: TagItem; react_id: string; from?: string }) {
  const { tag_type, tag_text, url, query_param = {}, from_tag_list = 0, isPlaceholder } = item
  if (isPlaceholder || !url) return
  // Joined with an ampersand because the route has a query already. The text goes through toQuery,
  // so that an ampersand within it stays part of the value.
  openSchemaThrottle(react_id, `${url}&${toQuery({ tag_type, query_param, tag_text, from_tag_list, from })}`)
}
