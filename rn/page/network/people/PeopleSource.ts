import type { RouteRecord } from '@/core/page/RouteRecord'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** What else the member may look for. */
export interface RecommendedTag {
  tag_type?: string
  tag_text?: string
}

/** A person in a list, and the recommendation that brought them. */
export interface RecommendedContact {
  card: ContactCardData
  recid?: number | string
  /** Friends in common. */
  cmf_count?: number
}

export interface PeoplePage {
  list: RecommendedContact[]
  /** More pages follow. */
  remain: boolean
  rec_tags?: RecommendedTag[]
}

/** What a list is asked with, as it stands when it asks. */
export interface PeopleQuery {
  /** Paying members see when people were last here. */
  showsActiveTimes: boolean
  /** The recommendation that led to the page. */
  recid?: unknown
  fr?: string
  isTabV7?: boolean
  /** The look of the cards. */
  cardAbValue?: unknown
  isNetworkNewTag?: boolean
  maxPages?: number
  /** The page's route. */
  req?: Partial<RouteRecord>
}

/** What a list says when it has nobody. */
export interface EmptyList {
  emptyTipsOne: string
  emptyTipsTwo?: string
  /** The picture of older apps. */
  imgSrc: string
  /** Whoever has not told what the list goes by is asked to. */
  tip?: string
  btnText?: string
  /** It may be given what is known so far. */
  Edit?(known?: unknown): void
}

/** Where the people of a list come from, and what is told of it. */
export interface PeopleSource {
  /** Its name in the records. */
  tab: string
  /** Its name in those of its cards. */
  from: string
  ask: (page: number, query: PeopleQuery) => Promise<PeoplePage>
  empty: EmptyList
  /** Says so under people, too, when the last page brought nobody. */
  saysEmptyBelow?: boolean
  /** Records the first page that follows, too. */
  tracksScrolling?: boolean
  /** Knows nothing of the tab: nobody can be taken out, and the server is not told who was seen. */
  isFixed?: boolean
  /** Outside of the tab only a failure is recorded, in this way. */
  trackFailure?: (error: unknown) => void
}
