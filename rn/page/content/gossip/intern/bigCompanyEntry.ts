/*
 * Decides from the tags of a post which of two lists about interns it leads to, keeps the words
 * and icons of both, and opens the list's page. The entry type ties these together: it is what the
 * tags are turned into, the key of the config and the list type sent to the page. Words given by a
 * caller come before those of the config.
 */
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { getResourceUri } from '@/core/share/getResourceUri'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { specialTags } from '@/page/record/gossip/specialTags'
import building from '@/resource/kit/icon/building.png'
import face from '@/resource/kit/icon/face.png'

/**
 * Only this field is read, so a part of a post will do.
 */
type Post = Pick<Gossip, 'special_post_info'>

/**
 * Makes the check for one tag. A post without the special info, or without tags in it, answers
 * false.
 */
const hasTag = (tag: string) => (gossip: Post) => Boolean(gossip.special_post_info?.tags?.includes(tag))

export const hasBigCompanyExposureEntryTag = hasTag(specialTags.entry)
export const hasBigCompanyExposureTag = hasTag(specialTags.exposed)
export const hasBigCompanyDirectHireTag = hasTag(specialTags.recruit)

/**
 * A further type will not compile until ENTRY_TYPE_CONFIG has an entry for it.
 */
export type EntryType = 'expose' | 'recruit'

/** Which list a tap on the post opens in the place of the post. */
export function getBigCompanyEntryType(gossip: Post): EntryType | undefined {
  // Asked first, so a post that carries both tags opens the exposure list.
  if (hasBigCompanyExposureEntryTag(gossip)) return 'expose'
  return hasBigCompanyDirectHireTag(gossip) ? 'recruit' : undefined
}

interface EntryConfig {
  pageTitle: string
  /** Without one the page names its button itself. */
  bottomButtonText: string
  iconUri: string
  title: string
  /** In the place of the title. */
  titleImageUri: string
}

/**
 * The addresses of the icons are worked out once, when the module loads.
 */
export const ENTRY_TYPE_CONFIG: Readonly<Record<EntryType, EntryConfig>> = {
  expose: {
    pageTitle: '大厂曝光',
    bottomButtonText: '',
    iconUri: getResourceUri({ url: face }),
    title: '想来你司的同学',
    titleImageUri: '',
  },
  recruit: {
    pageTitle: '大厂直招',
    bottomButtonText: '我也要曝光',
    iconUri: getResourceUri({ url: building }),
    title: '更多大厂正在直招实习生',
    titleImageUri: '',
  },
}

interface ListOptions {
  listType?: string
  pageTitle?: string
  bottomButtonText?: string
  targetCircleCid?: number | string
}

export function openBigCompanyExposureListPage(react_id: string, options: ListOptions = {}) {
  // Without this default, a missing circle would be written into the link as the word "undefined".
  const { targetCircleCid = '' } = options
  const listType = options.listType || 'expose'
  // listType may be any string, whatever the cast says. One that is no key gets an empty config:
  // the words then come from the options or the last defaults, and the type itself still goes into
  // the link.
  const config: Partial<EntryConfig> = ENTRY_TYPE_CONFIG[listType as EntryType] ?? {}
  // With 'recruit' and no pageTitle this is 大厂直招; with an unknown type it is 大厂曝光. An empty
  // pageTitle counts as missing.
  const title = options.pageTitle || config.pageTitle || '大厂曝光'
  const button = options.bottomButtonText || config.bottomButtonText || ''
  // The words are encoded because a character such as & in a title would otherwise end its field
  // early.
  const fields = [
    `list_type=${listType}`,
    `page_title=${encodeURIComponent(title)}`,
    `bottom_button_text=${encodeURIComponent(button)}`,
    `target_circle_cid=${encodeURIComponent(targetCircleCid)}`,
  ]
  openSchemaThrottle(react_id, `vornkelto://rct?component=BigCompanyExposureList&${fields.join('&')}`)
}

/** The page knows by the kind of its list what its button does. */
export const openBigCompanyDirectHireListPage = (react_id: string) =>
  openBigCompanyExposureListPage(react_id, { listType: 'recruit' })
